/** What a text was given here, and the size of its own, which may be empty. */
interface Fitted {
  own: string;
  fitted: string;
  width: number;
}
const known = new WeakMap<HTMLElement, Fitted>();

/** More lines than it may have, or than there is room for. The height of a single line says nothing. */
const isTooHigh = (text: HTMLElement) =>
  Number(getComputedStyle(text).webkitLineClamp) > 1 && text.scrollHeight > text.clientHeight + 1;
/** A line that lacks part of a point loses its last letters too, though both widths are told as the same whole one. */
const isCut = (text: HTMLElement) => {
  if (getComputedStyle(text).whiteSpace !== 'nowrap') return false;
  const words = document.createRange();
  words.selectNodeContents(text);
  return words.getBoundingClientRect().width > text.getBoundingClientRect().width + 0.1;
};
const isTooLong = (text: HTMLElement) => text.scrollWidth > text.clientWidth || isCut(text) || isTooHigh(text);
/** Where lines break is not known beforehand: letters that need fewer of them are found in small steps. */
const STEP = 0.94;
const scaleOf = (text: HTMLElement) => (isTooHigh(text) ? STEP : (text.clientWidth - 1) / text.scrollWidth);
const sizeOf = (text: HTMLElement) => parseFloat(getComputedStyle(text).fontSize);

/**
 * Browsers only cut a text that is too long: this shrinks its letters, as phones do. All texts are read, then all are
 * written: between a change and the next reading, the whole page is laid out anew.
 */
const fit = (texts: HTMLElement[]) => {
  const owns = texts.map((text) => {
    const last = known.get(text);
    const own = last?.fitted === text.style.fontSize ? last.own : text.style.fontSize;
    if (text.style.fontSize !== own) text.style.fontSize = own;
    return own;
  });
  let long = texts.filter(isTooLong);
  // Letters don't shrink evenly, and widths are told in whole points: a line may need it once or twice more.
  for (let round = 0; round < 12 && long.length; round++) {
    const sizes = long.map((text) => sizeOf(text) * scaleOf(text));
    long.forEach((text, i) => {
      text.style.fontSize = `${Math.floor(sizes[i]! * 10) / 10}px`;
    });
    long = long.filter(isTooLong);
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

/** The reference of a text that must fit. */
export const fitText = (text: unknown) => {
  if (!(text instanceof HTMLElement)) return;
  observers ??= observe();
  text.dataset.fit = '';
  text.style.textOverflow = 'clip'; // the dots at a cut count as its width, and a short text would end up tiny
  observers.resized.observe(text);
  observers.written.observe(text, { characterData: true, subtree: true });
};
