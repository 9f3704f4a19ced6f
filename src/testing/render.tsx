import { render as renderElement, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/kit/themed/ThemeProvider';
import { apiSlice } from '@/store/apiSlice';
import { createStore } from '@/store/store';

// The request cache keeps answers for a minute after their screen is gone. No test waits for that.
const endings: (() => void)[] = [];
afterEach(() => endings.splice(0).forEach((end) => end()));

/** Renders a component with a store of its own, unless one is given. */
export const render = (element: ReactElement, store = createStore()) => {
  endings.push(() => store.dispatch(apiSlice.util.resetApiState()));
  return {
    store,
    ...renderElement(element, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>
          <ThemeProvider>{children}</ThemeProvider>
        </Provider>
      ),
    }),
  };
};

/** The texts on show, in their order. */
export const shownTexts = () =>
  screen.queryAllByText(/./).map(({ props }) =>
    [props.children]
      .flat()
      .filter((child) => typeof child !== 'object')
      .join(''),
  );
