import '@expo/metro-runtime';

import { renderRootComponent } from 'expo-router/build/renderRootComponent';

import { Start } from '@/components/shell/Start';

renderRootComponent(Start);
