// What comes after the first page, in one script: it is on its way while that is read.
export { CharacterVoicePreview } from './CharacterVoicePreview';
export { ConsentStep } from './ConsentStep';
export { OnboardingStepsScreen } from './OnboardingStepsScreen';
export { People } from './People';
export { TrialCharacterSelection } from './TrialCharacterSelection';
