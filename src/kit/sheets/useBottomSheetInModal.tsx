import type Sheet from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { BottomSheetFrame, type BottomSheetContent, type BottomSheetLook } from './BottomSheetFrame';

interface BottomSheetOptions extends BottomSheetLook {
  /** In place of closing its route. It may be called twice for one closing. */
  onClose?: () => void;
}

/** Hands the options of now to the sheet, which must stay one component: another one would be another sheet. */
const createLook = (look: BottomSheetLook) => {
  let follow = () => {};
  return {
    get: () => look,
    set: (next: BottomSheetLook) => {
      if (JSON.stringify(next) === JSON.stringify(look)) return;
      look = next;
      follow();
    },
    subscribe: (listener: () => void) => {
      follow = listener;
      return () => {};
    },
  };
};

/**
 * The sheet of a screen whose route is shown as a `sheet`: it opens with the screen.
 * `closeBottomSheet` is for its buttons, `leave` takes the route away at once.
 */
export const useBottomSheetInModal = ({ onClose, ...look }: BottomSheetOptions = {}) => {
  const goBack = useGoBack();
  const leave = onClose ?? (() => goBack());
  const ref = useRef<Sheet>(null);
  const close = useRef(leave);
  const isClosed = useRef(false);
  const closeBottomSheet = useCallback(() => {
    isClosed.current = true;
    ref.current?.close();
    close.current();
  }, []);
  // A route that another one covers stays. Closed by a quick finger at that moment, the sheet would leave an empty one.
  useFocusEffect(() => {
    if (isClosed.current) close.current();
  });
  const snapToIndex = useCallback((index: number) => ref.current?.snapToIndex(index), []);
  const [{ BottomSheet, setLook }] = useState(() => {
    const { get, set, subscribe } = createLook(look);
    return {
      BottomSheet: (content: BottomSheetContent) => (
        <BottomSheetFrame {...useSyncExternalStore(subscribe, get)} {...content} ref={ref} onClose={closeBottomSheet} />
      ),
      setLook: set,
    };
  });
  useLayoutEffect(() => {
    close.current = leave;
    setLook(look);
  });
  return { BottomSheet, closeBottomSheet, leave, ref, snapToIndex };
};
