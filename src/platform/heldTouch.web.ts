import type { GestureResponderHandlers } from 'react-native';

/** For a view that a finger moves along: the pages that it lies in don't turn. They hear nothing of gestures in browsers. */
export const heldTouch: GestureResponderHandlers = {
  onStartShouldSetResponder: () => true,
  onResponderTerminationRequest: () => false,
};
