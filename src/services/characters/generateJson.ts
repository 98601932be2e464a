import { withSafetyBan } from '@/content/safetyBan';
import { getAuth } from '@/platform/firebase/auth';
import type { CharacterAnswers, CharacterHttpFunctions } from '@/rules/characters/functions';
import { assertCurrent, type AccountScope } from '@/services/account/accountScope';
import { createApiClient, getCloudFunctionsBaseUrl } from '@/services/api';

interface JsonRequest {
  systemInstruction: string;
  message: string;
  language: string;
  /** Whoever asks again with the same id gets the same answer, and pays once. */
  requestId?: string;
  answers?: CharacterAnswers;
}

/** The part of an AI's answer that can be one JSON object: models like to wrap it in a fence or in prose. */
export function extractJsonText(text: string): string | undefined {
  const fenced = /```(?:json)?\s*([\s\S]*?)```/i.exec(text)?.[1];
  const body = fenced ?? text;
  const [first, last] = [body.indexOf('{'), body.lastIndexOf('}')];
  return first >= 0 && last > first ? body.slice(first, last + 1) : undefined;
}

/** Asks the AI for a JSON object and gives its text. */
export async function generateJsonWithQwen(account: AccountScope, request: JsonRequest): Promise<string> {
  const client = createApiClient<CharacterHttpFunctions>(getCloudFunctionsBaseUrl(), {
    getToken: async () => getAuth().currentUser?.getIdToken(),
    assertCurrent: () => assertCurrent(account),
  });
  const answer = await client.post('qwen_generate_json', {
    system_instruction: withSafetyBan(request.systemInstruction),
    message: request.message,
    language: request.language,
    ...(request.requestId && { request_id: request.requestId }),
    ...(request.answers && { answers: request.answers }),
  });
  // The model behind it may be anybody's.
  const text: unknown = answer?.success === true ? answer.data?.text : undefined;
  if (typeof text !== 'string' || !text) throw new Error('error.ai.qwenEmptyResponse');
  const json = extractJsonText(text);
  if (!json) throw new Error('error.ai.qwenInvalidJson');
  return json;
}
