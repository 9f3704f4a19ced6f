import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { resetNavigationBar, setNavigationBarColor } from '@/platform/navigationBar';

let defaultColor = '';
/**
 * Colors requested by focused screens. The last one applies. There can be several, because a screen may gain focus
 * before the previous one loses it.
 */
const colorRequests: { color: string }[] = [];
const applyColor = () => setNavigationBarColor(colorRequests.at(-1)?.color ?? defaultColor);

/** Sets the default color of Android's navigation bar, which screens can override. */
export const useDefaultNavigationBarColor = (color: string) => {
  useEffect(resetNavigationBar, []);
  useEffect(() => {
    defaultColor = color;
    applyColor();
  }, [color]);
};

/** Sets the color of Android's navigation bar while the screen is focused. */
export const useNavigationBar = (color: string) => {
  useFocusEffect(
    useCallback(() => {
      const request = { color };
      colorRequests.push(request);
      applyColor();
      return () => {
        colorRequests.splice(colorRequests.indexOf(request), 1);
        applyColor();
      };
    }, [color]),
  );
};
