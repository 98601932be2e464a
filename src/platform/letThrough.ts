import type { View } from 'react-native';

/** Whether the dialog around this is on its way out, when touches are for what lies under it. */
export const letThrough: (content: View | null, isLeaving: boolean) => void = () => {};
