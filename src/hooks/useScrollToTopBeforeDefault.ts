import { useNavigation, type EventArg, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';

export interface ScrollableList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => unknown;
}

/**
 * Makes a tap on the tab's button scroll the list to its top. If the list is already there, the tap has its default
 * effect. `levelsBelowTabs` is the number of navigators between the list and the tabs. Call the returned
 * `modifyScrollY` with the list's offset on every scroll.
 */
export const useScrollToTopBeforeDefault = (listRef: RefObject<ScrollableList | null>, levelsBelowTabs: 1 | 2 = 1) => {
  const navigation = useNavigation();
  const parentNavigation = navigation.getParent<NavigationProp<ParamListBase>>();
  const tabNavigation =
    levelsBelowTabs === 1 ? parentNavigation : parentNavigation?.getParent<NavigationProp<ParamListBase>>();
  const scrollY = useRef(0);
  useEffect(
    () =>
      tabNavigation?.addListener('tabPress' as never, (event: EventArg<'tabPress', true>) => {
        // The tap also keeps its default effect if the user comes from another tab or has opened a page above the list.
        if (!scrollY.current || !navigation.isFocused()) return;
        event.preventDefault();
        listRef.current?.scrollToOffset({ offset: 0, animated: true });
      }),
    [listRef, navigation, tabNavigation],
  );
  const isAtTop = () => scrollY.current <= 0;
  /** Stores the scroll offset and returns whether the list has just returned to its top. */
  const modifyScrollY = (offset: number) => {
    const wasAtTop = isAtTop();
    scrollY.current = offset;
    return !wasAtTop && isAtTop();
  };
  return { modifyScrollY, isAtTop };
};
