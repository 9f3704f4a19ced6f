/** What a text was given here, and the size of its own, which may be empty. */
interface Fitted {
  own: string;
  fitted: string;
  width: number;
}
const known = new WeakMap<HTMLElement, Fitted>();

const isTooLong = (text: HTMLElement) => text.scrollWidth > text.clientWidth;
const sizeOf = (text: HTMLElement) => parseFloat(getComputedStyle(text).fontSize);

/**
 * Browsers only cut a line that is too long: this shrinks its letters, as phones do. All texts are read, then all are
 * written: between a change and the next reading, the whole page is laid out anew.
 */
const fit = (texts: HTMLElement[]) => {
  const owns = texts.map((text) => {
    const last = known.get(text);
    const own = last?.fitted === text.style.fontSize ? last.own : text.style.fontSize;
    if (text.style.fontSize !== own) text.style.fontSize = own;
    return own;
  });
  let long = texts.filter(isTooLong).map((text) => ({ text, least: sizeOf(text) * Number(text.dataset.fit) }));
  // Letters don't shrink evenly, and widths are told in whole points: once or twice more may be needed.
  for (let round = 0; round < 4 && long.length; round++) {
    const sizes = long.map(({ text }) => sizeOf(text) * ((text.clientWidth - 1) / text.scrollWidth));
    long.forEach(({ text, least }, i) => {
      text.style.fontSize = `${Math.max(Math.floor(sizes[i]! * 10) / 10, least)}px`;
    });
    long = long.filter(({ text }) => isTooLong(text));
  }
  texts.forEach((text, i) => known.set(text, { own: owns[i]!, fitted: text.style.fontSize, width: text.clientWidth }));
};

/** Its letters alone may have made it higher or lower. */
const isAnotherBox = (text: HTMLElement) => {
  const last = known.get(text);
  return last?.width !== text.clientWidth || last.fitted !== text.style.fontSize;
};

// Its box changes, its words do, or its font arrives.
let observers: { resized: ResizeObserver; written: MutationObserver } | undefined;
const observe = () => {
  document.fonts.addEventListener('loadingdone', () => fit([...document.querySelectorAll<HTMLElement>('[data-fit]')]));
  return {
    resized: new ResizeObserver((entries) =>
      fit(entries.map(({ target }) => target as HTMLElement).filter(isAnotherBox)),
    ),
    written: new MutationObserver((records) => fit([...new Set(records.map(({ target }) => target.parentElement!))])),
  };
};

const follow = (text: unknown, smallest: number) => {
  if (!(text instanceof HTMLElement)) return;
  observers ??= observe();
  text.dataset.fit = String(smallest);
  observers.resized.observe(text);
  observers.written.observe(text, { characterData: true, subtree: true });
};

// One function for each scale: another one at each drawing would begin anew.
const references = new Map<number, (text: unknown) => void>();
/** The reference of a text that must fit. `smallest` is the share of its size at which it is cut after all. */
export const fitText = (smallest = 0) => {
  const known = references.get(smallest);
  if (known) return known;
  const reference = (text: unknown) => follow(text, smallest);
  references.set(smallest, reference);
  return reference;
};
