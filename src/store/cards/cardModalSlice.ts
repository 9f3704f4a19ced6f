import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = { cardId: '', offerId: '', parentModal: '' };

/** Content of the card bottom sheet, set before it is opened. */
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
