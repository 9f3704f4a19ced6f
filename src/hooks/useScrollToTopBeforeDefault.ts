import { useNavigation, type EventArg, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';

export interface ScrollableList {
  scrollToOffset: (to: { offset: number; animated: boolean }) => unknown;
}

/**
 * A press on the tab's button first takes a list back to its top, and only the next one leaves the page. `level` is how
 * many navigators lie between the list and the tabs. Hand what it gives the list's offset at every scroll.
 */
export const useScrollToTopBeforeDefault = (list: RefObject<ScrollableList | null>, level: 1 | 2 = 1) => {
  const navigation = useNavigation();
  const parent = navigation.getParent<NavigationProp<ParamListBase>>();
  const tabs = level === 1 ? parent : parent?.getParent<NavigationProp<ParamListBase>>();
  const scrollY = useRef(0);
  useEffect(
    () =>
      tabs?.addListener('tabPress' as never, (event: EventArg<'tabPress', true>) => {
        // Whoever comes from another tab, or has opened something above the list, means something else.
        if (!scrollY.current || !navigation.isFocused()) return;
        event.preventDefault();
        list.current?.scrollToOffset({ offset: 0, animated: true });
      }),
    [list, navigation, tabs],
  );
  const isAtTop = () => scrollY.current <= 0;
  /** Gives whether this has brought the list back to its top. */
  const modifyScrollY = (offset: number) => {
    const wasAtTop = isAtTop();
    scrollY.current = offset;
    return !wasAtTop && isAtTop();
  };
  return { modifyScrollY, isAtTop };
};
