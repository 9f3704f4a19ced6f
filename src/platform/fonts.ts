import { useFonts } from 'expo-font';
import { FONT_FACES } from './fontFaces';

/** Loads the app's typefaces. Gives whether they are there, and what went wrong. */
export const useAppFonts = () => useFonts(FONT_FACES);
