export interface InviteStats {
  totalInvites: number;
  invitedUserIds: string[];
  pointsEarned: number;
}
