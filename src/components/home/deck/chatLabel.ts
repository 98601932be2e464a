import type { HomeChatItem } from '@/rules/home/homeChatItem';

/** Whoever has said something to a character goes on with their talk. */
export const chatLabelOf = ({ relationship }: Pick<HomeChatItem, 'relationship'>) =>
  relationship?.interactionCount ? 'home.viewMode.continueChat' : 'home.viewMode.startChat';
