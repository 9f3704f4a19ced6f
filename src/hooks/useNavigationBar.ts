import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { renewNavigationBar, setNavigationBarColor } from '@/platform/navigationBar';

let appColor = '';
/** Of the screens in view, the latest last: the one that comes may be told before the one that goes. */
const wishes: { color: string }[] = [];
const show = () => setNavigationBarColor(wishes.at(-1)?.color ?? appColor);

/** Gives Android's navigation bar the colour that it has where no screen asks for another. */
export const useAppNavigationBar = (color: string) => {
  useEffect(renewNavigationBar, []);
  useEffect(() => {
    appColor = color;
    show();
  }, [color]);
};

/** Gives Android's navigation bar a colour while the screen is in view. */
export const useNavigationBar = (color: string) => {
  useFocusEffect(
    useCallback(() => {
      const wish = { color };
      wishes.push(wish);
      show();
      return () => {
        wishes.splice(wishes.indexOf(wish), 1);
        show();
      };
    }, [color]),
  );
};
