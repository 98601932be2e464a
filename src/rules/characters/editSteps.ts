import type { SessionSettings } from './sessionCharacter';

/** What the settings of an existing character are changed in, in this order. */
export const EDIT_STEPS = ['mode', 'character', 'appearance', 'voice', 'publish'] as const;

type EditStep = (typeof EDIT_STEPS)[number];

const isThere = (text: string | null | undefined) => !!text?.trim();

/** What is drawn as chosen counts: older records name no mode. */
export const isEditStepComplete = (step: EditStep, settings: SessionSettings): boolean =>
  ({
    mode: () => {
      const { rpgCustomDirection } = (settings.rpgInitialState ?? {}) as { rpgCustomDirection?: string };
      return settings.conversationMode !== 'rpg' || isThere(rpgCustomDirection);
    },
    character: () => isThere(settings.speakerName) && isThere(settings.customPersonality),
    appearance: () => !!settings.avatarImage,
    voice: () => true,
    publish: () => isThere(settings.openingDialogue),
  })[step]();
