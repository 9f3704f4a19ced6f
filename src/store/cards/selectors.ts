import { weakMapMemoize } from '@reduxjs/toolkit';
import type { CardMoveRecord, CardPageRecord } from '@/records/cards';
import type { RootState } from '@/store/store';
import { withFields } from '@/utils/withFields';

export const selectCardModalCardId = (state: RootState) => state.cardModal.cardId;
export const selectCardModalOfferId = (state: RootState) => state.cardModal.offerId;
export const selectCardModalParentModal = (state: RootState) => state.cardModal.parentModal;

export const selectCardById = (state: RootState, cardId: string): CardPageRecord | undefined =>
  state.card.entities[cardId];
/** Details of a card. `undefined` if the card was never requested, `null` until the first response arrives. */
export const selectCardInfo = (state: RootState, cardId: string) => selectCardById(state, cardId)?.cardInfo;
export const selectCardInfoLoading = (state: RootState, cardId: string) =>
  selectCardById(state, cardId)?.cardInfoLoading;

const NO_MOVES: CardMoveRecord[] = [];
const getValidMoves = weakMapMemoize((moves: CardMoveRecord[]) => withFields(moves, 'move'));
export const selectCardMoves = (state: RootState, cardId: string) =>
  getValidMoves(selectCardInfo(state, cardId)?.moves ?? NO_MOVES);
