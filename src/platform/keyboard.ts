export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** The keyboard lies over the app; browsers' push its lower end up. */
export const useIsPushedUp = () => false;

/** For buttons beside a field: pressing them leaves its keyboard open. */
export const keepsKeyboard = {};
