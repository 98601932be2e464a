import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { owned } from '../belonging';

export type SceneMediaType = 'image' | 'video';

/** The message of each chat whose picture or video is being made. It outlives the chat screen. */
export interface SceneMediaGenerationState {
  pending: Record<SceneMediaType, Record<string, string>>;
}

interface Place {
  mediaType: SceneMediaType;
  chatKey: string;
}

const initialState: SceneMediaGenerationState = { pending: { image: {}, video: {} } };

const sceneMediaGenerationSlice = createSlice({
  name: 'sceneMediaGeneration',
  initialState,
  reducers: {
    addPending({ pending }, { payload }: PayloadAction<Place & { messageId: string }>) {
      pending[payload.mediaType][payload.chatKey] = payload.messageId;
    },
    removePending({ pending }, { payload }: PayloadAction<Place>) {
      delete pending[payload.mediaType][payload.chatKey];
    },
  },
  selectors: {
    selectPendingMessageId: ({ pending }, mediaType: SceneMediaType, chatKey: string) =>
      pending[mediaType][chatKey] ?? null,
  },
});

export const { addPending, removePending } = sceneMediaGenerationSlice.actions;
export const { selectPendingMessageId } = sceneMediaGenerationSlice.selectors;
export default owned(sceneMediaGenerationSlice, { belongsTo: 'account' });
