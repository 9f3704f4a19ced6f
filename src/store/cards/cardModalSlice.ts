import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { cardId: '', offerId: '', parentModal: '' };

/** What the card sheet shows, set by whoever opens it. */
export const cardModalSlice = createSlice({
  name: 'cardModal',
  initialState,
  reducers: {
    setCardModalCardId: (state, { payload }: PayloadAction<string>) => {
      state.cardId = payload;
    },
    setCardModalOfferId: (state, { payload }: PayloadAction<string>) => {
      state.offerId = payload;
    },
    setCardModalParentModal: (state, { payload }: PayloadAction<string>) => {
      state.parentModal = payload;
    },
    resetCardModal: () => initialState,
  },
});

export const { setCardModalCardId, setCardModalOfferId, setCardModalParentModal, resetCardModal } =
  cardModalSlice.actions;
