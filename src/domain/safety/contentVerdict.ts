import { contentPolicy, type ContentVerdict, type PolicyCharacter } from '@/rules/safety/contentPolicy';
import { selectPolicyUser } from '@/state/policyUser';
import { store } from '@/state/store';

/** What a character may be to the signed-in user, as the app knows both at this moment. */
export const getContentVerdict = (character: PolicyCharacter | null | undefined): ContentVerdict =>
  contentPolicy(character, selectPolicyUser(store.getState()));
