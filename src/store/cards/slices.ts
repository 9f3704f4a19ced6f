import { emptied } from '@/store/signOut';
import { cardModalSlice } from './cardModalSlice';
import { cardPageSlice } from './cardPageSlice';

export const cards = { card: emptied(cardPageSlice), cardModal: emptied(cardModalSlice) };
