import { Fragment } from 'react';

// A browser makes room for its keyboard by itself.
export { ScrollView as KeyboardAwareScrollView, View as KeyboardAvoidingView } from 'react-native';
export const KeyboardProvider = Fragment;
export const KeyboardToolbar = () => null;

export const keepsKeyboard = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
