import { useFonts } from 'expo-font';
import { FONT_FACES } from './fontFaces';

/** Loads the app's fonts. Returns whether they are loaded, and an error if loading has failed. */
export const useAppFonts = () => useFonts(FONT_FACES);
