import { emptied } from '@/store/signOut';
import { filterSheetSlice } from './filterSheetSlice';

export const sheets = { filterSheet: emptied(filterSheetSlice) };
