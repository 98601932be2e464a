export { googleSignIn as appleSignIn } from './googleSignIn.web';
