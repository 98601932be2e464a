export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardToolbar,
} from 'react-native-keyboard-controller';

/** For buttons beside a field: pressing them leaves its keyboard open. */
export const keepsKeyboard = {};
