import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigation';

type AnyNavigationState = NavigationState | PartialState<NavigationState>;

/** Returns how many times the user can go back, including in nested navigators. */
const countBackSteps = (state: AnyNavigationState | undefined): number => {
  if (!state) return 0;
  const { history: tabHistory, index = state.routes.length - 1, routes } = state;
  // For the bottom tabs, `history` contains the selected tab and the first tab, to which the user returns from any
  // other tab. For tabs inside a page, it only contains the selected tab.
  const isInHistory = ({ key }: { key?: string }, routeIndex: number) =>
    tabHistory ? (tabHistory as { key: string }[]).some((tab) => tab.key === key) : routeIndex <= index;
  return routes.filter(isInHistory).reduce((steps, route) => steps + 1 + countBackSteps(route.state), -1);
};

/**
 * Returns how many times the browser can go back within the app. The count is stored in the browser's history, so it
 * survives a reload.
 */
const getHistorySteps = () => (history.state as { steps: number } | null)?.steps ?? 0;

let isGoingBack = false;

/**
 * Gives the browser's history an entry for each step that the user can go back in the app, so that the back button
 * doesn't leave the app too early. The URL contains the name of the screen and the number of steps, but no ids.
 */
export const syncBrowserHistory = () => {
  if (isGoingBack) return;
  const steps = countBackSteps(navigationRef.getRootState());
  if (getHistorySteps() > steps) {
    isGoingBack = true;
    return history.go(steps - getHistorySteps());
  }
  const url = `/${navigationRef.getCurrentRoute()?.name}/${steps}`;
  while (getHistorySteps() < steps) history.pushState({ steps: getHistorySteps() + 1 }, '', url);
  history.replaceState({ steps }, '', url);
};

globalThis.addEventListener?.('popstate', () => {
  const backPressCount = isGoingBack ? 0 : countBackSteps(navigationRef.getRootState()) - getHistorySteps();
  isGoingBack = false;
  for (let step = 0; step < backPressCount; step++) navigationRef.goBack();
  syncBrowserHistory();
});

/** URL path at which the app was opened in the browser. */
export const initialPath: string | undefined = globalThis.location?.pathname;
