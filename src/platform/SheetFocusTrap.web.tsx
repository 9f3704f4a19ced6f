import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';

interface SheetFocusTrapProps {
  /** Closes the sheet when the user presses Escape. */
  onEscape?: () => void;
}

const isAriaHidden = (element: Element) => !!element.closest('[aria-hidden="true"]');
const focus = (element: HTMLElement) => element.focus({ preventScroll: true });

const findTitle = (anchor: Element) => {
  for (let element = anchor.parentElement; element; element = element.parentElement) {
    const title = [...element.querySelectorAll('h1')].find((heading) => !isAriaHidden(heading));
    if (title) return title;
  }
  return undefined;
};

/**
 * Moves a sheet's header before its content in the DOM, so that screen readers and the Tab key reach it first. The
 * bottom sheet library renders the header last so that it covers the content.
 */
const moveHeaderFirst = (title: Element, anchor: Element) => {
  let header = title;
  while (header.parentElement && !header.parentElement.contains(anchor)) header = header.parentElement;
  const content = header.previousElementSibling;
  if (!content?.contains(anchor) || getComputedStyle(content.parentElement!).flexDirection !== 'column-reverse') return;
  content.before(header);
  let element: Element | null = header;
  while (element && getComputedStyle(element).display === 'contents') element = element.firstElementChild;
  if (element instanceof HTMLElement) element.style.order = '1'; // keeps the header's position and stacking order
};

/**
 * Manages the browser's focus in a sheet. Must be rendered before the sheet's scrollable content. Moves the focus to
 * the sheet's title and keeps it inside the sheet unless something covers the sheet. When the sheet closes, the element
 * that opened it gets the focus back.
 */
export const SheetFocusTrap = ({ onEscape }: SheetFocusTrapProps) => {
  const anchor = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const previouslyFocusedElement = document.activeElement;
    const anchorElement = anchor.current!;
    // A field with autofocus keeps the focus.
    if (!anchorElement.parentElement?.contains(previouslyFocusedElement)) focus(anchorElement);
    let frameId = 0;
    let attemptsLeft = 60;
    // The title may be rendered shortly after the sheet, so this retries for up to 60 frames.
    const focusTitle = () => {
      const title = findTitle(anchorElement);
      if (!title) {
        if (attemptsLeft--) frameId = requestAnimationFrame(focusTitle);
        return;
      }
      moveHeaderFirst(title, anchorElement);
      title.tabIndex = -1;
      title.style.outline = 'none';
      if (document.activeElement === anchorElement) focus(title);
    };
    focusTitle();
    return () => {
      cancelAnimationFrame(frameId);
      if (previouslyFocusedElement instanceof HTMLElement) focus(previouslyFocusedElement);
    };
  }, []);
  const handleEvent = useEffectEvent((event: FocusEvent | KeyboardEvent) => {
    const anchorElement = anchor.current;
    if (!anchorElement || isAriaHidden(anchorElement)) return;
    if (event instanceof KeyboardEvent) {
      // A calendar above the sheet handles Escape itself.
      if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) onEscape?.();
    } else if (isAriaHidden(event.target as Element)) focus(anchorElement);
  });
  useEffect(() => {
    const listener = (event: FocusEvent | KeyboardEvent) => handleEvent(event);
    document.addEventListener('keydown', listener, true); // captures the event before a text field can stop it
    document.addEventListener('focusin', listener);
    return () => {
      document.removeEventListener('keydown', listener, true);
      document.removeEventListener('focusin', listener);
    };
  }, []);
  return <span ref={anchor} tabIndex={-1} style={{ outline: 'none', position: 'absolute' }} />;
};
