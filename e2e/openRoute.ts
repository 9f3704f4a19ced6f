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
      const elements = [root?.[1] as Element | undefined];
      while (elements.length) {
        const element = elements.pop();
        const navigation = element?.memoizedProps?.navigation;
        if (navigation?.navigate) return navigation.navigate(name, params);
        if (element) elements.push(element.sibling, element.child);
      }
    },
    [name, params] as const,
  );
