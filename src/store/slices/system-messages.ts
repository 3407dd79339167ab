import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SystemMessagesState } from '../../types';

const initialState: SystemMessagesState = { showSystemMessage: false, viewedTimes: 0 };

type Notification = Pick<SystemMessagesState, 'title' | 'description' | 'ctaList' | 'isDismissible'>;

/** The message of the service to show, and how often the viewer has seen it. */
export const systemMessagesSlice = createSlice({
  name: 'systemMessages',
  initialState,
  reducers: {
    setNotification(state, { payload }: PayloadAction<Notification>) {
      state.title = payload.title;
      state.description = payload.description;
      state.ctaList = payload.ctaList;
      state.isDismissible = payload.isDismissible;
    },
    setShowSystemMessage(state, { payload }: PayloadAction<boolean>) {
      state.showSystemMessage = payload;
    },
    incrementViewedTimes(state, { payload }: PayloadAction<{ messageId: string; date: string }>) {
      state.lastDisplayedMessageId = payload.messageId;
      state.lastSeenDate = payload.date;
      state.viewedTimes += 1;
    },
    resetSystemMessagesState: () => initialState,
  },
});

export const { setNotification, setShowSystemMessage, incrementViewedTimes, resetSystemMessagesState } =
  systemMessagesSlice.actions;
