let kept: { sessionId: string; address?: string } | undefined;

/** By this picture the user has chosen whom to talk to: it stands in the chat before anything else is known there. */
export function keepFirstPicture(sessionId: string, address?: string): void {
  kept = { sessionId, address };
}

export const firstPictureOf = (sessionId?: string) =>
  kept && kept.sessionId === sessionId ? kept.address : undefined;
