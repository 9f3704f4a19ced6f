import type { GestureResponderHandlers } from 'react-native';

/** For a view that a finger moves along. On phones its gesture alone decides. */
export const heldTouch: GestureResponderHandlers = {};
