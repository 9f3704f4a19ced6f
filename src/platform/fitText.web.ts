/**
 * Result of the last time that an element's text was fitted. `own` and `fitted` are the font sizes in the element's
 * `style` before and after fitting. `own` is empty if the style had no font size.
 */
interface FitResult {
  own: string;
  fitted: string;
  width: number;
}
const fitResults = new WeakMap<HTMLElement, FitResult>();

/**
 * Whether a text has more lines than it may have. Skips texts that are limited to one line, because their height is
 * meaningless.
 */
const hasTooManyLines = (element: HTMLElement) =>
  Number(getComputedStyle(element).webkitLineClamp) > 1 && element.scrollHeight > element.clientHeight + 1;
/**
 * Whether a single line is wider than its element by a fraction of a pixel, which cuts off its end. `scrollWidth` and
 * `clientWidth` are rounded, so they don't show this.
 */
const hasSubpixelOverflow = (element: HTMLElement) => {
  if (getComputedStyle(element).whiteSpace !== 'nowrap') return false;
  const range = document.createRange();
  range.selectNodeContents(element);
  return range.getBoundingClientRect().width > element.getBoundingClientRect().width + 0.1;
};
const isOverflowing = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth || hasSubpixelOverflow(element) || hasTooManyLines(element);
/** Texts of several lines are shrunk by this factor until they fit, because line breaks can't be predicted. */
const MULTILINE_SHRINK_FACTOR = 0.94;
const getShrinkFactor = (element: HTMLElement) =>
  hasTooManyLines(element) ? MULTILINE_SHRINK_FACTOR : (element.clientWidth - 1) / element.scrollWidth;
const getFontSize = (element: HTMLElement) => parseFloat(getComputedStyle(element).fontSize);

/**
 * Shrinks texts that are too long. Unlike native platforms, browsers would only cut them off. Measures all texts before
 * changing any, because measuring after a change makes the browser lay out the whole page again.
 */
const fitElements = (elements: HTMLElement[]) => {
  const originalFontSizes = elements.map((element) => {
    const lastFit = fitResults.get(element);
    const originalFontSize = lastFit?.fitted === element.style.fontSize ? lastFit.own : element.style.fontSize;
    if (element.style.fontSize !== originalFontSize) element.style.fontSize = originalFontSize;
    return originalFontSize;
  });
  let overflowingElements = elements.filter(isOverflowing);
  // Letters don't shrink evenly and widths are rounded, so a line may need one or two more rounds.
  for (let round = 0; round < 12 && overflowingElements.length; round++) {
    const fontSizes = overflowingElements.map((element) => getFontSize(element) * getShrinkFactor(element));
    overflowingElements.forEach((element, i) => {
      element.style.fontSize = `${Math.floor(fontSizes[i]! * 10) / 10}px`;
    });
    overflowingElements = overflowingElements.filter(isOverflowing);
  }
  elements.forEach((element, i) =>
    fitResults.set(element, { own: originalFontSizes[i]!, fitted: element.style.fontSize, width: element.clientWidth }),
  );
};

/** Whether a text must be fitted again. A new height alone doesn't count, because fitting can change it. */
const shouldRefit = (element: HTMLElement) => {
  const lastFit = fitResults.get(element);
  return lastFit?.width !== element.clientWidth || lastFit.fitted !== element.style.fontSize;
};

// Texts are fitted again when their width or content changes, and when a font is loaded.
let observers: { resized: ResizeObserver; written: MutationObserver } | undefined;
const createObservers = () => {
  document.fonts.addEventListener('loadingdone', () =>
    fitElements([...document.querySelectorAll<HTMLElement>('[data-fit]')]),
  );
  return {
    resized: new ResizeObserver((entries) =>
      fitElements(entries.map(({ target }) => target as HTMLElement).filter(shouldRefit)),
    ),
    written: new MutationObserver((records) =>
      fitElements([...new Set(records.map(({ target }) => target.parentElement!))]),
    ),
  };
};

/** Keeps a text small enough for its element. Must be passed as the element's `ref`. */
export const fitText = (element: unknown) => {
  if (!(element instanceof HTMLElement)) return;
  observers ??= createObservers();
  element.dataset.fit = '';
  element.style.textOverflow = 'clip'; // an ellipsis would add to the width, and short texts would become tiny
  observers.resized.observe(element);
  observers.written.observe(element, { characterData: true, subtree: true });
};
