import type { PublicCharacterReader } from '@/rules/characters/publicCharacter';
import type { SpeakerCatalogue } from '@/rules/characters/speaker';
import { CharacterAvatarRepository } from '@/services/characters/characterAvatarRepository';
import { PublicCharacterRepository } from '@/services/characters/publicCharacterRepository';
import { SceneAvatarRepository } from '@/services/characters/sceneAvatarRepository';

import {
  SaveSceneAvatarsUseCase,
  SubscribeCharacterAvatarUseCase,
  SubscribeSceneAvatarsUseCase,
} from './avatars';
import {
  LoadCharacterCustomizationUseCase,
  ResetCharacterCustomizationUseCase,
  SaveCharacterCustomizationUseCase,
} from './customizeCharacter';
import { getAICharacterGenerator } from './generation/characterGenerator';
import { GenerateCharacterProfileUseCase } from './generation/generateCharacterProfile';
import { LoadRegularCharacterUseCase, LoadSessionCharacterUseCase } from './loadCharacter';
import { GetOfficialCharactersUseCase, GetPublicCharactersByIdsUseCase } from './publicCharacters';
import { DeleteSessionCharacterUseCase, UnpublishSessionCharacterUseCase } from './removeSessionCharacter';

const generateProfile = new GenerateCharacterProfileUseCase(getAICharacterGenerator());
const deleteCharacter = new DeleteSessionCharacterUseCase();
const unpublish = new UnpublishSessionCharacterUseCase();
const subscribeAvatar = new SubscribeCharacterAvatarUseCase(new CharacterAvatarRepository());
const sceneAvatars = new SceneAvatarRepository();
const subscribeSceneAvatars = new SubscribeSceneAvatarsUseCase(sceneAvatars);
const saveSceneAvatars = new SaveSceneAvatarsUseCase(sceneAvatars);
const saveCustomization = new SaveCharacterCustomizationUseCase();
const resetCustomization = new ResetCharacterCustomizationUseCase();

export const getGenerateCharacterProfileUseCase = () => generateProfile;
export const getDeleteSessionCharacterUseCase = () => deleteCharacter;
export const getUnpublishSessionCharacterUseCase = () => unpublish;
export const getSubscribeCharacterAvatarUseCase = () => subscribeAvatar;
export const getSubscribeSceneAvatarsUseCase = () => subscribeSceneAvatars;
export const getSaveSceneAvatarsUseCase = () => saveSceneAvatars;
export const getSaveCharacterCustomizationUseCase = () => saveCustomization;
export const getResetCharacterCustomizationUseCase = () => resetCustomization;

export const getLoadRegularCharacterUseCase = (speakers: SpeakerCatalogue) =>
  new LoadRegularCharacterUseCase(speakers);
export const getLoadSessionCharacterUseCase = (speakers: SpeakerCatalogue) =>
  new LoadSessionCharacterUseCase(speakers);
export const getLoadCharacterCustomizationUseCase = (speakers: SpeakerCatalogue) =>
  new LoadCharacterCustomizationUseCase(speakers);
export const getGetOfficialCharactersUseCase = (reader: PublicCharacterReader) =>
  new GetOfficialCharactersUseCase(new PublicCharacterRepository(reader));
export const getGetPublicCharactersByIdsUseCase = (reader: PublicCharacterReader) =>
  new GetPublicCharactersByIdsUseCase(new PublicCharacterRepository(reader));
