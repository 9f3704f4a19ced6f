/** Browsers only cut a line that is too long: this shrinks its letters, as phones do. */
const fit = (text: HTMLElement) => {
  // Each change has the whole page laid out anew before the next text is measured.
  if (text.style.fontSize) text.style.fontSize = '';
  // Letters don't shrink evenly: once or twice more may be needed.
  for (let round = 0; round < 4 && text.scrollWidth > text.clientWidth; round++) {
    const size = parseFloat(getComputedStyle(text).fontSize) * (text.clientWidth / text.scrollWidth);
    text.style.fontSize = `${Math.floor(size * 10) / 10}px`;
  }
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

/** The reference of a text that must fit. */
export const fitText = (text: unknown) => {
  if (!(text instanceof HTMLElement)) return;
  observers ??= observe();
  text.dataset.fit = '';
  observers.resized.observe(text);
  observers.written.observe(text, { characterData: true, subtree: true });
};
