import type { SettingsEditor } from '@/hooks/customization/useSettingsEditor';

/** What every step of a character's settings is given. */
export interface EditStepProps {
  editor: SettingsEditor;
  /** The back end's judgement of the character as it is stored. */
  isAdult: boolean;
  disabled: boolean;
}
