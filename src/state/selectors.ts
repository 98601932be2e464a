import type { RootState } from './rootReducer';

export const selectAuthUser = (state: RootState) => state.auth.user;
export const selectIsInitializing = (state: RootState) => state.app.isInitializing;
export const selectAccountPreparation = (state: RootState) => state.accountPreparation;
export const selectAppLaunchInfo = (state: RootState) => state.app.launchInfo;
export const selectChatSettings = (state: RootState) => state.chatSettings.settings;
export const selectHomeAudienceTab = (state: RootState) => state.settings.homeAudienceTab;
export const selectShouldShowNotificationModal = (state: RootState) => state.notification.shouldShowModal;
export const selectPoints = (state: RootState) => state.points.points;

/** Whether the signed-in account's data may be read: the start is done and this very account is prepared. */
export function selectIsClientDataReady({ auth, app, accountPreparation }: RootState): boolean {
  return (
    auth.isInitialized &&
    auth.user !== null &&
    !app.isInitializing &&
    app.initialization.phase === 'complete' &&
    app.launchInfo !== null &&
    accountPreparation.status === 'ready' &&
    accountPreparation.userId === auth.user.uid
  );
}
