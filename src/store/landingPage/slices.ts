import { emptied } from '@/store/signOut';
import { landingPagesSlice } from './landingPagesSlice';
import { landingPageUISlice } from './landingPageUISlice';

export const landingPage = {
  landingPages: emptied(landingPagesSlice),
  landingPageUI: emptied(landingPageUISlice),
};
