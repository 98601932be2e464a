import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { owned } from '../belonging';

/** Higher goes first; a type that is not named here comes last. */
const MODAL_PRIORITIES: Readonly<Record<string, number>> = {
  privacy_policy_update: 200,
  notification_permission: 100,
  announcement: 50,
  satisfaction_survey: 30,
};

export interface ModalQueueItem {
  type: string;
  priority: number;
  data?: Record<string, unknown>;
}

/** Modals after the launch are shown one at a time, and the one on screen is never replaced. */
export interface ModalQueueState {
  currentModal: ModalQueueItem | null;
  queue: ModalQueueItem[];
  isProcessing: boolean;
}

const initialState: ModalQueueState = { currentModal: null, queue: [], isProcessing: false };

function showNext(state: ModalQueueState): void {
  state.currentModal = state.queue.shift() ?? null;
  state.isProcessing = state.currentModal !== null;
}

const modalQueueSlice = createSlice({
  name: 'modalQueue',
  initialState,
  reducers: {
    enqueueModal(state, { payload: { type, data } }: PayloadAction<Omit<ModalQueueItem, 'priority'>>) {
      if ([state.currentModal, ...state.queue].some((item) => item?.type === type)) return;
      state.queue.push({ type, priority: MODAL_PRIORITIES[type] ?? 0, ...(data && { data }) });
      state.queue.sort((a, b) => b.priority - a.priority);
      if (!state.currentModal && !state.isProcessing) showNext(state);
    },
    completeCurrentModal: showNext,
    dequeueModal: showNext,
    removeModal(state, { payload: type }: PayloadAction<string>) {
      if (state.currentModal?.type === type) showNext(state);
      else state.queue = state.queue.filter((item) => item.type !== type);
    },
    clearModalQueue: () => initialState,
    setProcessing(state, { payload }: PayloadAction<boolean>) {
      state.isProcessing = payload;
    },
  },
  selectors: {
    /** Elsewhere than over Home only the consent comes up, without which nothing is to be used. */
    selectShownModal: ({ currentModal, queue }, isHome: boolean): ModalQueueItem | undefined =>
      [currentModal, ...queue].find((item) => item && (isHome || item.type === 'privacy_policy_update')) ??
      undefined,
  },
});

export const {
  enqueueModal,
  completeCurrentModal,
  dequeueModal,
  removeModal,
  clearModalQueue,
  setProcessing,
} = modalQueueSlice.actions;
export const { selectShownModal } = modalQueueSlice.selectors;
export default owned(modalQueueSlice, { belongsTo: 'device' });
