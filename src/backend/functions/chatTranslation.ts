import { SUPPORTED_LANGUAGES } from '@/constants/languages';
import { withSafetyBan } from '@/content/safetyBan';
import type { ChatFunctions } from '@/rules/chat/functions';
import { buildTranslationInstruction } from '@/rules/chat/translation';
import { countedAge } from '@/rules/safety/policyUser';

import { ask } from '../ai';
import { readText, readUser } from './chatRequest';
import { refuseBreach } from './chatSafety';
import { FunctionError, type Callable } from './types';

const INSTRUCTIONS = SUPPORTED_LANGUAGES.map(buildTranslationInstruction);

/** Any other instruction would make this a free model for anything. Without a model there is no translation. */
export const translate: Callable<ChatFunctions['onCallChatTranslate']> = async (
  { text, systemInstruction },
  call,
) => {
  const user = await readUser(call);
  const content = readText(text, 'text');
  if (typeof systemInstruction !== 'string' || !INSTRUCTIONS.includes(systemInstruction)) {
    throw new FunctionError('invalid-argument', 'INVALID_REQUEST', { field: 'systemInstruction' });
  }
  await refuseBreach(content, countedAge(user));
  const system = withSafetyBan(systemInstruction);
  return { text: await ask({ system, messages: [{ role: 'user', content }] }) };
};
