/** In points: what moves further presses nothing. */
const LONGEST_SLIP = 10;

/** The browser's own switches are no `div`, and hear Space by themselves. */
const CHOICE = 'div:is([role="checkbox"], [role="radio"], [role="switch"], [role="tab"])';

/** Browsers press by keyboard only buttons, and links that have an address. */
const pressByKey = (event: KeyboardEvent) => {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement)) return;
  const isChoice = key === ' ' && target.matches(CHOICE);
  if (isChoice) event.preventDefault(); // it would scroll
  if (!repeat && (isChoice || (key === 'Enter' && target.matches('[role="link"]:not([href])')))) target.click();
};

/** Where the mouse went down, and the row that it draws along from there: `most` is how far at once. */
let held: { x: number; y: number; row: Element | null; start: number; pace: number; most: number } | undefined;

const isRow = (box: Element) =>
  box.scrollWidth > box.clientWidth && /auto|scroll/.test(getComputedStyle(box).overflowX);
const rowAround = (box: Element | null): Element | null => (!box || isRow(box) ? box : rowAround(box.parentElement));

const hold = ({ clientX: x, clientY: y, pointerType, target }: PointerEvent) => {
  const row = rowAround(target as Element);
  // Pages turn one by one. They stand still until then, which would take half of their width: few draw so far.
  const [pace, most] = row && getComputedStyle(row).scrollSnapType !== 'none' ? [1.5, row.clientWidth] : [1, Infinity];
  held = pointerType === 'mouse' ? { x, y, row, start: row?.scrollLeft ?? 0, pace, most } : undefined;
};

/** Most wheels turn only up and down. */
const draw = ({ buttons, clientX }: PointerEvent) => {
  if (!held?.row) return;
  const { x, row, start, pace, most } = held;
  if (buttons === 1) row.scrollLeft = start + Math.max(-most, Math.min(most, (x - clientX) * pace));
  else held.row = null; // a drag that begins beside the frame comes here as well
};

/** Gestures hold the mouse to what it went down on, and browsers would press that wherever it lets go. A switch is dragged as well. */
const letGo = (event: MouseEvent) => {
  if (!held || !event.detail || (event.target as Element).tagName === 'INPUT') return;
  if (Math.hypot(event.clientX - held.x, event.clientY - held.y) <= LONGEST_SLIP) return;
  event.preventDefault();
  event.stopPropagation();
};

/** A mouse moves and presses as a finger does, and keys press what has the focus. */
export const hearMouseAndKeyboard = () => {
  addEventListener('keydown', pressByKey, true);
  addEventListener('pointerdown', hold, true);
  addEventListener('pointermove', draw, true);
  addEventListener('click', letGo, true);
  addEventListener('dragstart', (event) => event.preventDefault()); // the browser would draw a picture along instead
};
