export interface NotificationFunctions {
  onCallUnregisterPushTokens(): null;
}
