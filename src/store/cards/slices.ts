import { clearOnSignOut } from '@/store/signOut';
import { cardModalSlice } from './cardModalSlice';
import { cardPageSlice } from './cardPageSlice';

export const cards = { card: clearOnSignOut(cardPageSlice), cardModal: clearOnSignOut(cardModalSlice) };
