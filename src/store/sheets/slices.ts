import { clearOnSignOut } from '@/store/signOut';
import { filterSheetSlice } from './filterSheetSlice';

export const sheets = { filterSheet: clearOnSignOut(filterSheetSlice) };
