/** If the mouse moves further than this while its button is pressed, that counts as a drag instead of a click. */
const MAX_CLICK_MOVEMENT_PX = 10;

/**
 * Selects the elements that the space key toggles. Only includes `div` elements, because the browser's own inputs
 * handle the key themselves.
 */
const TOGGLE_SELECTOR = 'div:is([role="checkbox"], [role="radio"], [role="switch"], [role="tab"])';

/**
 * Clicks a focused toggle when the user presses the space key, and a focused link without an `href` when they press
 * Enter. Browsers don't do so themselves.
 */
const clickFocusedElement = (event: KeyboardEvent) => {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement)) return;
  const shouldToggle = key === ' ' && target.matches(TOGGLE_SELECTOR);
  if (shouldToggle) event.preventDefault(); // keeps the page from scrolling
  if (!repeat && (shouldToggle || (key === 'Enter' && target.matches('[role="link"]:not([href])')))) target.click();
};

/**
 * The current drag, which began at `x` and `y`. It scrolls `row` by up to `maxDistance` from the scroll position
 * `start`.
 */
let drag: { x: number; y: number; row: Element | null; start: number; speed: number; maxDistance: number } | undefined;

const isScrollableRow = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);
const findScrollableRow = (element: Element | null): Element | null =>
  !element || isScrollableRow(element) ? element : findScrollableRow(element.parentElement);

const startDrag = ({ clientX: x, clientY: y, pointerType, target }: PointerEvent) => {
  const row = findScrollableRow(target as Element);
  // Rows that snap to pages move by at most one page per drag. They scroll faster than the mouse, because few users
  // would drag the mouse across half of the page.
  const [speed, maxDistance] =
    row && getComputedStyle(row).scrollSnapType !== 'none' ? [1.5, row.clientWidth] : [1, Infinity];
  drag = pointerType === 'mouse' ? { x, y, row, start: row?.scrollLeft ?? 0, speed, maxDistance } : undefined;
};

/** Scrolls a row by dragging, because most mouse wheels only scroll vertically. */
const scrollRow = ({ buttons, clientX }: PointerEvent) => {
  if (!drag?.row) return;
  const { x, row, start, speed, maxDistance } = drag;
  if (buttons === 1) row.scrollLeft = start + Math.max(-maxDistance, Math.min(maxDistance, (x - clientX) * speed));
  else drag.row = null; // so that a later drag that starts outside of the page doesn't scroll this row
};

/**
 * Prevents a click after a drag. Gesture handlers capture the mouse, so browsers would click the pressed element
 * wherever the button is released. Inputs are excluded because switches can be dragged.
 */
const preventClickAfterDrag = (event: MouseEvent) => {
  if (!drag || !event.detail || (event.target as Element).tagName === 'INPUT') return;
  if (Math.hypot(event.clientX - drag.x, event.clientY - drag.y) <= MAX_CLICK_MOVEMENT_PX) return;
  event.preventDefault();
  event.stopPropagation();
};

/** Lets the mouse scroll and tap like a finger, and the keyboard click the focused element. */
export const enableMouseAndKeyboard = () => {
  addEventListener('keydown', clickFocusedElement, true);
  addEventListener('pointerdown', startDrag, true);
  addEventListener('pointermove', scrollRow, true);
  addEventListener('click', preventClickAfterDrag, true);
  addEventListener('dragstart', (event) => event.preventDefault()); // keeps the browser from dragging images
  // Keeps the browser from selecting text during a drag, and from scrolling the row to the end of the selection.
  addEventListener('selectstart', (event) => drag?.row && event.preventDefault());
};
