import { lazy, type ComponentType } from 'react';

import type * as Phone from './laterScreens';

// With its ending, the name means the phones' file and not this one.
export const loadLaterScreens = () => import('./laterScreens.ts');

const later = (name: keyof typeof Phone) =>
  lazy(async () => ({ default: (await loadLaterScreens())[name] as ComponentType }));

export const MyPageScreen = later('MyPageScreen');
export const ChatScreen = later('ChatScreen');
export const UserProfileScreen = later('UserProfileScreen');
export const SafeFilterScreen = later('SafeFilterScreen');
export const SearchScreen = later('SearchScreen');
export const SectionCharactersScreen = later('SectionCharactersScreen');
export const BlockedUsersScreen = later('BlockedUsersScreen');
export const TalksScreen = later('TalksScreen');
