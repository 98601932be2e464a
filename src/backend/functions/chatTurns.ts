/* Loaded together, as they share much. */
export { playTurn } from './chatAdventure';
export { teach } from './chatLesson';
export { prepareTalk, reply } from './chatTalk';
export { translate } from './chatTranslation';
