import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

interface SheetFocusProps {
  /** None where only its own buttons close the sheet. */
  onEscape?: () => void;
}

const isCovered = (element: Element) => !!element.closest('[aria-hidden="true"]');
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

const findTitle = (start: Element) => {
  for (let box = start.parentElement; box; box = box.parentElement) {
    const title = [...box.querySelectorAll('h1')].find((heading) => !isCovered(heading));
    if (title) return title;
  }
  return undefined;
};

/** What a sheet keeps at its top is the last thing in it, to lie over the rest. Read and gone through, it comes first. */
const putFirst = (title: Element, start: Element) => {
  let top = title;
  while (top.parentElement && !top.parentElement.contains(start)) top = top.parentElement;
  const rest = top.previousElementSibling;
  if (!rest?.contains(start) || getComputedStyle(rest.parentElement!).flexDirection !== 'column-reverse') return;
  rest.before(top);
  let box: Element | null = top;
  while (box && getComputedStyle(box).display === 'contents') box = box.firstElementChild;
  if (box instanceof HTMLElement) box.style.order = '1'; // it is still drawn as the last
};

/**
 * Stands in a sheet, before what scrolls there. The keyboard goes to the sheet's title, stays in the sheet while nothing
 * lies over it, and goes back to the button that opened it.
 */
export const SheetFocus = ({ onEscape }: SheetFocusProps) => {
  const start = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const opener = document.activeElement;
    const own = start.current!;
    // A field that takes the keyboard by itself keeps it.
    if (!own.parentElement?.contains(opener)) focus(own);
    let frame = 0;
    let tries = 60;
    // The title is drawn with the sheet, or with what fills it a little later.
    const begin = () => {
      const title = findTitle(own);
      if (!title) {
        if (tries--) frame = requestAnimationFrame(begin);
        return;
      }
      putFirst(title, own);
      title.tabIndex = -1;
      title.style.outline = 'none';
      if (document.activeElement === own) focus(title);
    };
    begin();
    return () => {
      cancelAnimationFrame(frame);
      if (opener instanceof HTMLElement) focus(opener);
    };
  }, []);
  const follow = useEffectEvent((event: FocusEvent | KeyboardEvent) => {
    const own = start.current;
    if (!own || isCovered(own)) return;
    if (event instanceof KeyboardEvent) {
      // A calendar over the sheet closes by itself.
      if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) onEscape?.();
    } else if (isCovered(event.target as Element)) focus(own);
  });
  useEffect(() => {
    const listener = (event: FocusEvent | KeyboardEvent) => follow(event);
    document.addEventListener('keydown', listener, true); // before a field keeps it for itself
    document.addEventListener('focusin', listener);
    return () => {
      document.removeEventListener('keydown', listener, true);
      document.removeEventListener('focusin', listener);
    };
  }, []);
  return <span ref={start} tabIndex={-1} style={{ outline: 'none', position: 'absolute' }} />;
};
