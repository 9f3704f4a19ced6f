/** A text's own size, which may be empty, and the one that it was given here. */
const sizes = new WeakMap<HTMLElement, { own: string; fitted: string }>();

/** Browsers only cut a line that is too long: this shrinks its letters, as phones do. */
const fit = (text: HTMLElement) => {
  const smallest = Number(text.dataset.fit);
  // Each change has the whole page laid out anew before the next text is measured.
  const known = sizes.get(text);
  const own = known?.fitted === text.style.fontSize ? known.own : text.style.fontSize;
  if (text.style.fontSize !== own) text.style.fontSize = own;
  const whole = parseFloat(getComputedStyle(text).fontSize);
  // Letters don't shrink evenly, and widths are told in whole points: once or twice more may be needed.
  for (let round = 0; round < 4 && text.scrollWidth > text.clientWidth; round++) {
    const size = parseFloat(getComputedStyle(text).fontSize) * ((text.clientWidth - 1) / text.scrollWidth);
    text.style.fontSize = `${Math.max(Math.floor(size * 10) / 10, smallest * whole)}px`;
  }
  sizes.set(text, { own, fitted: text.style.fontSize });
};

// Its box changes, its words do, or its font arrives.
let observers: { resized: ResizeObserver; written: MutationObserver } | undefined;
const observe = () => {
  document.fonts.addEventListener('loadingdone', () =>
    document.querySelectorAll<HTMLElement>('[data-fit]').forEach(fit),
  );
  return {
    resized: new ResizeObserver((entries) => entries.forEach(({ target }) => fit(target as HTMLElement))),
    written: new MutationObserver((records) => records.forEach(({ target }) => fit(target.parentElement!))),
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
