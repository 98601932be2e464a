/** Accounts are known on every device. The embedded back end knows those of this one alone. */
export const isHosted = (): boolean => process.env.EXPO_PUBLIC_BACKEND === 'firebase';
