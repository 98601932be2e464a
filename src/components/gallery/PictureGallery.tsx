import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';

import { QuickAvatarStep } from '@/components/pictures/QuickAvatarStep';
import { DraftField } from '@/components/shared/DraftField';
import { StepScreen } from '@/components/shared/StepScreen';
import { useAvatarPainting } from '@/hooks/pictures/useAvatarPainting';
import { useDraft } from '@/hooks/shared/useDraft';
import { useTranslation } from '@/i18n';
import { composeAvatarPrompt } from '@/rules/pictures/avatarPrompt';
import { NEW_AVATAR_WISH } from '@/rules/pictures/avatarWish';
import type { StoredPicture } from '@/rules/pictures/record';
import { queryClient } from '@/state/queryClient';

import { signIn } from './signIn';

const ANSWERS = {
  gender: 'female',
  ageGroup: 'adult',
  appearance: 'short silver hair, green eyes, round glasses, a red coat, in a rainy street at night',
};
const NOTHING = { avatar: NEW_AVATAR_WISH, avatarUrl: '' };

/** The step in which a character gets its face; a visitor can really have one painted. */
export function PictureGallery() {
  useEffect(() => void signIn(), []);
  return (
    <QueryClientProvider client={queryClient}>
      <Step />
    </QueryClientProvider>
  );
}

function Step() {
  const { t } = useTranslation();
  const draft = useDraft(NOTHING);
  const adopt = ({ imageUrl }: StoredPicture) => draft.write({ avatarUrl: imageUrl });
  const painting = useAvatarPainting({
    name: ['gallery'],
    onPainted: adopt,
    succeeded: 'character.avatar.autoSetSuccess',
  });
  return (
    <StepScreen
      header={false}
      step={4}
      steps={5}
      title={t('character.quickCreate.steps.image')}
      description={t('character.quickCreate.image.question')}
      next={{ title: t('common.next'), onPress: () => {} }}
    >
      <DraftField of={draft} name="avatarUrl">
        {(avatarUrl) => (
          <DraftField of={draft} name="avatar">
            {(wish) => (
              <QuickAvatarStep
                painting={painting}
                wish={wish}
                onWish={(changes) => draft.write(({ avatar }) => ({ avatar: { ...avatar, ...changes } }))}
                composedPrompt={composeAvatarPrompt(ANSWERS)}
                answers={ANSWERS}
                avatarUrl={avatarUrl}
                characterName="Vera"
                onSelectImage={adopt}
              />
            )}
          </DraftField>
        )}
      </DraftField>
    </StepScreen>
  );
}
