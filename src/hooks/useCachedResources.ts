import { useEffect, useState } from 'react';
import { reportError } from '@/platform/crashReports';
import { useAppFonts } from '@/platform/fonts';
import { hydrateCache } from '@/store/hydrateCache';
import { useAppDispatch } from '@/store/store';

/**
 * Loads the fonts and restores the preferences and gameweeks that are stored on the device. Returns whether both are
 * done, successfully or not. On native, text rendered before its font has loaded would keep the fallback font.
 */
export const useCachedResources = () => {
  const dispatch = useAppDispatch();
  const [isCacheRestored, setIsCacheRestored] = useState(false);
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
      .finally(() => setIsCacheRestored(true));
  }, [dispatch]);

  return isCacheRestored && (areFontsLoaded || !!fontError);
};
