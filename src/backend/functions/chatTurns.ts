/* Loaded together, as they share much. */
export { playTurn } from './chatAdventure';
export { teach } from './chatLesson';
export { goOnWithoutModel } from './chatRelief';
export { prepareTalk, reply } from './chatTalk';
export { translate } from './chatTranslation';
