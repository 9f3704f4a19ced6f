import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigation';

type AnyState = NavigationState | PartialState<NavigationState>;

/** How often "back" closes something: each screen below counts, and what is open inside of it. */
const getSteps = (state: AnyState | undefined): number => {
  if (!state) return 0;
  const { history: tabs, index = state.routes.length - 1, routes } = state;
  // Of all tabs, "back" leads to the first one.
  const isReached = ({ key }: { key?: string }, place: number) =>
    tabs ? (tabs as { key: string }[]).some((tab) => tab.key === key) : place <= index;
  return routes.filter(isReached).reduce((steps, route) => steps + 1 + getSteps(route.state), -1);
};

/** The same, as the browser's history has it. It outlasts a new start of the page. */
const getEntries = () => (history.state as { steps: number } | null)?.steps ?? 0;

let isMoving = false;

/**
 * Gives the browser's history an entry for each step back, so that none leads out of the app too early. The address names
 * the screen and the steps: no id ends up in it.
 */
export const followBrowserBack = () => {
  if (isMoving) return;
  const steps = getSteps(navigationRef.getRootState());
  if (getEntries() > steps) {
    isMoving = true;
    return history.go(steps - getEntries());
  }
  const address = `/${navigationRef.getCurrentRoute()?.name}/${steps}`;
  while (getEntries() < steps) history.pushState({ steps: getEntries() + 1 }, '', address);
  history.replaceState({ steps }, '', address);
};

globalThis.addEventListener?.('popstate', () => {
  const pressed = isMoving ? 0 : getSteps(navigationRef.getRootState()) - getEntries();
  isMoving = false;
  for (let step = 0; step < pressed; step++) navigationRef.goBack();
  followBrowserBack();
});

/** What the page was opened with. */
export const startAddress: string | undefined = globalThis.location?.pathname;
