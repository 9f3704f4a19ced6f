import { useEffect, useState } from 'react';
import { reportError } from '@/platform/crashReports';
import { useAppFonts } from '@/platform/fonts';
import { hydrateCache } from '@/store/hydrateCache';
import { useAppDispatch } from '@/store/store';

/**
 * Loads the fonts, and gives whether they and the choices of the last run are there, as far as they could be read. A
 * text that a phone draws before its font is there keeps another one.
 */
export const useCachedResources = () => {
  const dispatch = useAppDispatch();
  const [isReady, setIsReady] = useState(false);
  const [areFontsLoaded, fontError] = useAppFonts();

  useEffect(() => {
    if (fontError) reportError(new Error(`[fonts] error while loading fonts : ${fontError.message}`));
  }, [fontError]);

  useEffect(() => {
    dispatch(hydrateCache())
      .catch((error: unknown) => {
        reportError(new Error(`[loading app] error while loading app : ${String(error)}`));
        console.warn(error);
      })
      .finally(() => setIsReady(true));
  }, [dispatch]);

  return isReady && (areFontsLoaded || !!fontError);
};
