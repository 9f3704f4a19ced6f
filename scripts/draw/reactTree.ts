import { StyleSheet } from 'react-native';

/** A node of React's internal tree. */
export interface Fiber {
  tag: number;
  type: any;
  memoizedProps: any;
  memoizedState: unknown;
  stateNode: any;
  child: Fiber | null;
  sibling: Fiber | null;
  return: Fiber | null;
}
const HOST_COMPONENT_TAG = 5;
const TEXT_TAG = 6;
const OFFSCREEN_TAG = 22;

/** Returns the nearest native views and texts below a fiber, except suspended and hidden ones. */
export const getHostChildren = (fiber: Fiber): (Fiber | string)[] => {
  const result: (Fiber | string)[] = [];
  for (let { child } = fiber; child; child = child.sibling) {
    if (child.tag === HOST_COMPONENT_TAG) result.push(child);
    else if (child.tag === TEXT_TAG) result.push(String(child.memoizedProps));
    else if (child.tag !== OFFSCREEN_TAG || child.memoizedState === null) result.push(...getHostChildren(child));
  }
  return result;
};

/** Returns the fiber of the native view that a component's ref refers to. */
export const getHostFiber = (view: any): Fiber | undefined => {
  const findHostFiber = (fiber: Fiber | null): Fiber | undefined => {
    for (let current = fiber; current; current = current.sibling) {
      const result = current.tag === HOST_COMPONENT_TAG ? current : findHostFiber(current.child);
      if (result) return result;
    }
    return undefined;
  };
  const fiber = view?._reactInternals;
  return findHostFiber(fiber?.child) ?? findHostFiber(fiber?.alternate?.child);
};

const GENERIC_COMPONENT_NAMES =
  /^(View|Text|Themed\w+|Simple\w+|Pressable|Component|Unknown|Animated.*|_\w+|Context|Provider)$/;
/** Returns the names of the four nearest components around a fiber as one text, innermost first. */
export const getOwnerNames = (fiber?: Fiber) => {
  const names: string[] = [];
  for (let current = fiber?.return; current && names.length < 4; current = current.return) {
    const { type } = current;
    const name = typeof type === 'function' ? type.displayName || type.name : type?.displayName || type?.render?.name;
    if (name && !GENERIC_COMPONENT_NAMES.test(name)) names.push(name);
  }
  return names.join(' < ');
};

/** Returns the current value of an animated style. Other values are returned unchanged. */
const getCurrentValue = (value: any) => (typeof value?.__getValue === 'function' ? value.__getValue() : value);
export const getStyle = ({ style, jestInlineStyle, jestAnimatedStyle }: any, defaultStyle?: object) => {
  const animatedStyle = jestAnimatedStyle?.value;
  const flatStyle = StyleSheet.flatten([
    defaultStyle,
    style,
    jestInlineStyle,
    animatedStyle?.value ?? animatedStyle,
  ]) as Record<string, unknown>;
  const values = Object.entries(flatStyle).map(([name, value]) => [name, getCurrentValue(value)]);
  return Object.fromEntries(values.filter(([, value]) => value !== undefined && value !== null));
};
