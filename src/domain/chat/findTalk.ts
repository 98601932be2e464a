import { findTalkWith } from '@/rules/chat/trial';
import type { AccountScope } from '@/services/account/accountScope';
import { sessionCharacters, speakerLastChats } from '@/services/home/homeRepository';

/** The chat in which the user talks with an official character. */
export async function findTalk(account: AccountScope, official: string): Promise<string> {
  const known = await Promise.all([sessionCharacters.read(account), speakerLastChats.read(account)]);
  return findTalkWith(official, ...known);
}
