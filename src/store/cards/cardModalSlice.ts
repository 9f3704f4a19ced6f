import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { cardId: '', offerId: '', parentModal: '' };

/** The card or offer that the user selected in a bottom sheet, and the route of that bottom sheet. */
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
