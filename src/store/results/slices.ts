import { emptied } from '@/store/signOut';
import { managerLineupsResultsScreenSlice } from './managerLineupsResultsScreenSlice';

export const results = { managerLineupsResultsScreen: emptied(managerLineupsResultsScreenSlice) };
