import { StyleSheet } from 'react-native';

/** What React remembers of an element. */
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
const HOST = 5;
const TEXT = 6;
const HIDEABLE = 22;

/** What stands right inside, without what waits or is covered. */
export const childrenOf = (fiber: Fiber): (Fiber | string)[] => {
  const found: (Fiber | string)[] = [];
  for (let { child } = fiber; child; child = child.sibling) {
    if (child.tag === HOST) found.push(child);
    else if (child.tag === TEXT) found.push(String(child.memoizedProps));
    else if (child.tag !== HIDEABLE || child.memoizedState === null) found.push(...childrenOf(child));
  }
  return found;
};

/** The host element that a component's reference stands for. */
export const hostOf = (view: any): Fiber | undefined => {
  const find = (fiber: Fiber | null): Fiber | undefined => {
    for (let one = fiber; one; one = one.sibling) {
      const found = one.tag === HOST ? one : find(one.child);
      if (found) return found;
    }
    return undefined;
  };
  const fiber = view?._reactInternals;
  return find(fiber?.child) ?? find(fiber?.alternate?.child);
};

const PLAIN = /^(View|Text|Themed\w+|Simple\w+|Pressable|Component|Unknown|Animated.*|_\w+|Context|Provider)$/;
/** The components around it, the nearest first. */
export const ownersOf = (fiber?: Fiber) => {
  const names: string[] = [];
  for (let one = fiber?.return; one && names.length < 4; one = one.return) {
    const { type } = one;
    const name = typeof type === 'function' ? type.displayName || type.name : type?.displayName || type?.render?.name;
    if (name && !PLAIN.test(name)) names.push(name);
  }
  return names.join(' < ');
};

/** An animated value says what it is now. */
const valueOf = (value: any) => (typeof value?.__getValue === 'function' ? value.__getValue() : value);
export const styleOf = ({ style, jestInlineStyle, jestAnimatedStyle }: any, own?: object) => {
  const moved = jestAnimatedStyle?.value;
  const flat = StyleSheet.flatten([own, style, jestInlineStyle, moved?.value ?? moved]) as Record<string, unknown>;
  const known = Object.entries(flat).map(([name, value]) => [name, valueOf(value)]);
  return Object.fromEntries(known.filter(([, value]) => value !== undefined && value !== null));
};
