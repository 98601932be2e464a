/* Loaded together, as they share much. */
export { playTurn } from './chatAdventure';
export { teach } from './chatLesson';
export { reply } from './chatTalk';
export { translate } from './chatTranslation';
