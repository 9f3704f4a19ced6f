const isHidden = ({ accessibilityElementsHidden, importantForAccessibility }) =>
  accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';

/**
 * Finds interactive elements that are nested in an accessible one, where screen readers on devices can't reach them.
 */
const findUnreachableElements = (node, ancestorName) => {
  if (!node?.props || isHidden(node.props)) return [];
  const { accessible, onClick, accessibilityActions, accessibilityLabel, 'aria-label': label } = node.props;
  const name = `${label ?? accessibilityLabel ?? node.type}`;
  const unreachable =
    ancestorName && accessible && (onClick || accessibilityActions) ? [`${name} in ${ancestorName}`] : [];
  const childAncestorName = ancestorName ?? (accessible ? name : undefined);
  return [
    ...unreachable,
    ...(node.children ?? []).flatMap((child) => findUnreachableElements(child, childAncestorName)),
  ];
};

// Checks what is rendered at the end of each test, before it is unmounted.
afterEach(() => {
  const { screen } = require('@testing-library/react-native/pure');
  let trees = [];
  try {
    trees = [screen.toJSON()].flat();
  } catch {} // nothing was rendered
  const unreachable = trees.flatMap((tree) => findUnreachableElements(tree));
  if (unreachable.length)
    throw new Error(`Screen readers can't reach these nested elements: ${unreachable.join('; ')}`);
});
