import { collection, getFirestore, serverTimestamp } from '@/platform/firebase/firestore';
import { cleanDataForFirebase } from '@/rules/shared/cleanData';
import { whileCurrent, type AccountScope } from '@/services/account/accountScope';
import { audited } from '@/services/api/audited';

/* What users find inappropriate. Nobody reads the reports in the app. */

interface MessageReport {
  messageId: string;
  messageTimestamp: string;
  content: string;
  speakerId?: string;
  speakerStyleId?: number;
}

interface ImageReport {
  imageUrl: string;
  prompt: string;
  imageTimestamp: string;
  reason?: string;
}

interface SessionCharacterReport {
  sessionId: string;
  characterName: string;
  customPersonality: string;
  speakerId?: string;
  speakerStyleId?: number;
  reason?: string;
}

interface PublicCharacterReport {
  publicCharacterId: string;
  characterName?: string;
  description?: string;
  creatorUserId?: string;
  tags?: string[];
  reason?: string;
}

async function report(account: AccountScope, list: string, content: object): Promise<void> {
  const review = { reportedAt: serverTimestamp(), status: 'pending', reviewed: false };
  await whileCurrent(account, () =>
    audited(`services/home/reports:${list}`).addDoc(
      collection(getFirestore(), list),
      cleanDataForFirebase({ ...content, ...review }),
    ),
  );
}

const reasonOf = ({ reason }: { reason?: string }) => reason || 'inappropriate_content';

export const reportInappropriateMessage = (account: AccountScope, message: MessageReport): Promise<void> =>
  report(account, 'reports', {
    ...message,
    userId: account.userId,
    speakerId: message.speakerId || null,
    speakerStyleId: message.speakerStyleId ?? null,
  });

export const reportInappropriateImage = (account: AccountScope, image: ImageReport): Promise<void> =>
  report(account, 'imageReports', { ...image, userId: account.userId, reason: reasonOf(image) });

export const reportInappropriateSessionCharacter = (
  account: AccountScope,
  character: SessionCharacterReport,
): Promise<void> =>
  report(account, 'sessionCharacterReports', {
    ...character,
    reporterId: account.userId,
    reason: reasonOf(character),
  });

export const reportInappropriatePublicCharacter = (
  account: AccountScope,
  character: PublicCharacterReport,
): Promise<void> =>
  report(account, 'publicCharacterReports', {
    publicCharacterId: character.publicCharacterId,
    reporterId: account.userId,
    characterName: character.characterName ?? null,
    description: character.description ?? null,
    creatorUserId: character.creatorUserId ?? null,
    tags: character.tags ?? [],
    reason: reasonOf(character),
  });
