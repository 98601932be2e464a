const GONE = [403, 404, 410];

/** Whether a picture that can't be loaded was deleted by the back end. */
export async function isSceneGone(address: string): Promise<boolean> {
  const answer = await fetch(address).catch(() => null);
  return answer !== null && GONE.includes(answer.status);
}
