import { getImageGenerationModelCost } from '@/constants/economy';
import { withoutDefaultImageStyle } from '@/content/characterInstructions/imageStyle';
import { usePointSystem } from '@/hooks/points/usePointSystem';
import { tellFailure } from '@/hooks/shared/tellFailure';
import { useAction } from '@/hooks/shared/useAction';
import { pickSquarePicture } from '@/platform/picturePicker';
import type { CharacterAnswers } from '@/rules/characters/functions';
import { readAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import type { AvatarWish } from '@/rules/pictures/avatarWish';
import { uploadAvatarPhoto } from '@/services/pictures/uploads';

import type { AvatarPainting } from './useAvatarPainting';

export interface AvatarGeneratorProps {
  painting: AvatarPainting;
  /** Kept in the draft of the screen. */
  wish: AvatarWish;
  onWish: (changes: Partial<AvatarWish>) => void;
  /** What was made of the answers; the user's own version goes before it. */
  composedPrompt?: string;
  /** Those it was made of, with the gender at least. */
  answers: CharacterAnswers;
}

export interface AvatarGenerator {
  prompt: string;
  setPrompt: (prompt: string) => void;
  /** Of the chosen model, in points. */
  cost: number;
  points: number;
  pickPhoto: () => Promise<void>;
  removePhoto: () => void;
  isPreparingPhoto: boolean;
  isBusy: boolean;
  canGenerate: boolean;
  generate: () => Promise<void>;
}

/** What the user themselves says of the looks. */
function describedBy(
  prompt: string | undefined,
  { name = '', appearance = '', personality = '' }: CharacterAnswers,
) {
  if (prompt === undefined) return appearance;
  const { text, answers } = readAvatarPrompt(prompt);
  return [text.replace(personality, '').replace(name, ''), answers.appearance].filter(Boolean).join('\n');
}

/** What a screen or step that makes an avatar has beside its looks. */
export function useAvatarGenerator({
  painting,
  wish,
  onWish,
  composedPrompt = '',
  answers,
}: AvatarGeneratorProps): AvatarGenerator {
  const { points } = usePointSystem();
  const composed = withoutDefaultImageStyle(composedPrompt);
  const prompt = wish.prompt ?? composed;

  const [preparePhoto, isPreparingPhoto] = useAction(uploadAvatarPhoto, {
    failed: 'character.avatar.upload.processError',
    done: (photoUrl) => onWish({ photoUrl }),
  });
  const isBusy = painting.isPainting || isPreparingPhoto;

  return {
    prompt,
    setPrompt: (text) => onWish({ prompt: text === composed ? undefined : text }),
    cost: getImageGenerationModelCost(wish.model),
    points,
    async pickPhoto() {
      try {
        const photo = await pickSquarePicture();
        if (photo) await preparePhoto(photo);
      } catch (error) {
        tellFailure(error, 'character.avatar.upload.uploadError');
      }
    },
    removePhoto: () => onWish({ photoUrl: undefined }),
    isPreparingPhoto,
    isBusy,
    canGenerate: !isBusy && !!prompt.trim(),
    generate: () =>
      painting.paint(
        {
          wish: prompt,
          // Of a prompt that the user has changed they no longer say all.
          answers: wish.prompt === undefined ? answers : { gender: answers.gender },
          sample: wish.sample,
          model: wish.model,
          praxel: wish.praxel,
          photoUrl: wish.photoUrl,
        },
        // A photo stays what it shows.
        wish.photoUrl ? '' : describedBy(wish.prompt, answers),
      ),
  };
}
