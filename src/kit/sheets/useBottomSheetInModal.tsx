import type Sheet from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { BottomSheetFrame, type BottomSheetContent, type BottomSheetAppearance } from './BottomSheetFrame';

interface BottomSheetOptions extends BottomSheetAppearance {
  /** Called when the sheet closes, possibly more than once. By default, the sheet's route is closed. */
  onClose?: () => void;
}

/**
 * Creates a store that passes changed options to the mounted sheet. Creating a new component for them would mount
 * another sheet.
 */
const createAppearanceStore = (appearance: BottomSheetAppearance) => {
  let notify = () => {};
  return {
    get: () => appearance,
    set: (nextAppearance: BottomSheetAppearance) => {
      if (JSON.stringify(nextAppearance) === JSON.stringify(appearance)) return;
      appearance = nextAppearance;
      notify();
    },
    subscribe: (listener: () => void) => {
      notify = listener;
      return () => {};
    },
  };
};

/**
 * Returns the bottom sheet of a screen whose route is presented as a `sheet`. The sheet opens with the screen. Its
 * buttons should call `closeBottomSheet`. `closeRoute` closes the route without closing the sheet first.
 */
export const useBottomSheetInModal = ({ onClose, ...appearance }: BottomSheetOptions = {}) => {
  const goBack = useGoBack();
  const closeRoute = onClose ?? (() => goBack());
  const ref = useRef<Sheet>(null);
  const closeRouteRef = useRef(closeRoute);
  const isClosed = useRef(false);
  const closeBottomSheet = useCallback(() => {
    isClosed.current = true;
    ref.current?.close();
    closeRouteRef.current();
  }, []);
  // A route can't be closed while another one covers it. If the sheet was closed during that time, its empty route is
  // closed as soon as it has focus again.
  useFocusEffect(() => {
    if (isClosed.current) closeRouteRef.current();
  });
  const snapToIndex = useCallback((index: number) => ref.current?.snapToIndex(index), []);
  const [{ BottomSheet, setAppearance }] = useState(() => {
    const { get, set, subscribe } = createAppearanceStore(appearance);
    return {
      BottomSheet: (content: BottomSheetContent) => (
        <BottomSheetFrame {...useSyncExternalStore(subscribe, get)} {...content} ref={ref} onClose={closeBottomSheet} />
      ),
      setAppearance: set,
    };
  });
  useLayoutEffect(() => {
    closeRouteRef.current = closeRoute;
    setAppearance(appearance);
  });
  return { BottomSheet, closeBottomSheet, closeRoute, ref, snapToIndex };
};
