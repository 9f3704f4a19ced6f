import { weakMapMemoize } from '@reduxjs/toolkit';
import type { CardMoveRecord, CardPageRecord } from '@/records/cards';
import type { RootState } from '@/store/store';
import { entriesWith } from '@/utils/entriesWith';

export const selectCardModalCardId = (state: RootState) => state.cardModal.cardId;
export const selectCardModalOfferId = (state: RootState) => state.cardModal.offerId;
export const selectCardModalParentModal = (state: RootState) => state.cardModal.parentModal;

// Each gives nothing for a card that was never asked for.

export const selectCardById = (state: RootState, cardId: string): CardPageRecord | undefined =>
  state.card.entities[cardId];
/** Null until the first answer. */
export const selectCardInfo = (state: RootState, cardId: string) => selectCardById(state, cardId)?.cardInfo;
export const selectCardInfoLoading = (state: RootState, cardId: string) =>
  selectCardById(state, cardId)?.cardInfoLoading;

const NO_MOVES: CardMoveRecord[] = [];
const getWholeMoves = weakMapMemoize((moves: CardMoveRecord[]) => entriesWith(moves, 'move'));
export const selectCardMoves = (state: RootState, cardId: string) =>
  getWholeMoves(selectCardInfo(state, cardId)?.moves ?? NO_MOVES);
