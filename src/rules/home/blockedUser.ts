export interface BlockedUser {
  blockedUserId: string;
  blockedNickname: string;
  blockedAt: number;
}
