import { emptied } from '@/store/signOut';
import { cardPageSlice } from './cardPageSlice';

export const cards = { card: emptied(cardPageSlice) };
