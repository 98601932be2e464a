import { withSafetyBan } from '@/content/safetyBan';
import { getAuth } from '@/platform/firebase/auth';
import { assertCurrent } from '@/services/account/accountOwner';
import { captureOwner } from '@/services/account/currentOwner';
import { createApiClient, getCloudFunctionsBaseUrl } from '@/services/api';

interface JsonRequest {
  systemInstruction: string;
  message: string;
  language: string;
}

interface JsonAnswer {
  success?: boolean;
  data?: { text?: string };
}

/** The part of an AI's answer that can be one JSON object: models like to wrap it in a fence or in prose. */
export function extractJsonText(text: string): string | undefined {
  const fenced = /```(?:json)?\s*([\s\S]*?)```/i.exec(text)?.[1];
  const body = fenced ?? text;
  const [first, last] = [body.indexOf('{'), body.lastIndexOf('}')];
  return first >= 0 && last > first ? body.slice(first, last + 1) : undefined;
}

/** Asks the AI for a JSON object and gives its text. An answer never reaches another account than the one that asked. */
export async function generateJsonWithQwen(request: JsonRequest): Promise<string> {
  const user = getAuth().currentUser;
  const owner = user && captureOwner(user.uid);
  const client = createApiClient(getCloudFunctionsBaseUrl(), {
    getToken: async () => user?.getIdToken(),
    assertCurrent: () => assertCurrent(() => (owner ? owner.isCurrent() : !getAuth().currentUser)),
  });
  const answer = await client.post<JsonAnswer | string>('qwen_generate_json', {
    system_instruction: withSafetyBan(request.systemInstruction),
    message: request.message,
    language: request.language,
  });
  const text = typeof answer === 'object' && answer?.success === true ? answer.data?.text : undefined;
  if (typeof text !== 'string' || !text) throw new Error('error.ai.qwenEmptyResponse');
  const json = extractJsonText(text);
  if (!json) throw new Error('error.ai.qwenInvalidJson');
  return json;
}
