const isHidden = ({ accessibilityElementsHidden, importantForAccessibility }) =>
  accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';

/** What can be pressed within something that is one element to phones' screen readers: they reach none of it. */
const findBuried = (node, holder) => {
  if (!node?.props || isHidden(node.props)) return [];
  const { accessible, onClick, accessibilityActions, accessibilityLabel, 'aria-label': label } = node.props;
  const name = `${label ?? accessibilityLabel ?? node.type}`;
  const buried = holder && accessible && (onClick || accessibilityActions) ? [`${name} in ${holder}`] : [];
  const inner = holder ?? (accessible ? name : undefined);
  return [...buried, ...(node.children ?? []).flatMap((child) => findBuried(child, inner))];
};

// Before the tree of the test is taken down.
afterEach(() => {
  const { screen } = require('@testing-library/react-native/pure');
  let trees = [];
  try {
    trees = [screen.toJSON()].flat();
  } catch {} // nothing was rendered
  const buried = trees.flatMap((tree) => findBuried(tree));
  if (buried.length) throw new Error(`Screen readers can't reach ${buried.join('; ')}`);
});
