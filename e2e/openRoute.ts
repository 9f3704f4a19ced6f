import type { Page } from '@playwright/test';

/** Opens what no screen leads to yet, with the navigation that every screen is given. */
export const openRoute = (page: Page, name: string, params: object) =>
  page.evaluate(
    ([name, params]) => {
      interface Element {
        memoizedProps?: { navigation?: { navigate?: (name: string, params: object) => void } };
        child?: Element;
        sibling?: Element;
      }
      const root = Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__react'));
      // React keeps two trees, and the other one may still hold a screen that was closed.
      const { stateNode } = (root?.[1] ?? {}) as { stateNode?: { current: Element } };
      const elements = [stateNode?.current];
      while (elements.length) {
        const element = elements.pop();
        const navigation = element?.memoizedProps?.navigation;
        if (navigation?.navigate) return navigation.navigate(name, params);
        if (element) elements.push(element.sibling, element.child);
      }
    },
    [name, params] as const,
  );
