import type { GestureResponderEvent } from 'react-native';
import { isIos } from '@/platform/operatingSystem';

/** Distance in points after which iOS treats a touch as a drag. */
const DRAG_DISTANCE = 10;

/** Where each touch began. React Native's `PanResponder` uses it too, but the types don't contain it. */
interface TouchHistory {
  touchHistory: { touchBank: Record<string, { startPageX: number; startPageY: number } | undefined> };
}

const createDragCheck = (axis: 'X' | 'Y') =>
  isIos
    ? (event: GestureResponderEvent) => {
        const { nativeEvent, touchHistory } = event as GestureResponderEvent & TouchHistory;
        const start = touchHistory.touchBank[nativeEvent.identifier];
        return !!start && Math.abs(nativeEvent[`page${axis}`] - start[`startPage${axis}`]) > DRAG_DISTANCE;
      }
    : undefined;

/*
 * Values for `onMoveShouldSetResponderCapture`, so that a drag can't press anything inside of a list. On iOS, React
 * Native only ends a press if the list moves, and a list that doesn't bounce can't move any further at its start or end.
 */
export const isHorizontalDrag = createDragCheck('X');
export const isVerticalDrag = createDragCheck('Y');
