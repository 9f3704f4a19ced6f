import { render as renderElement, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/kit/themed/ThemeProvider';
import { apiSlice } from '@/store/apiSlice';
import { createStore } from '@/store/store';

// Clears the request cache after each test. Cached responses only expire after minutes, and their timers would delay
// the end of the tests.
const cleanups: (() => void)[] = [];
afterEach(() => cleanups.splice(0).forEach((cleanUp) => cleanUp()));

/** Renders a component with the given store, or with a new one. */
export const render = (element: ReactElement, store = createStore()) => {
  cleanups.push(() => store.dispatch(apiSlice.util.resetApiState()));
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

/** Returns the rendered texts in order, except for those hidden from screen readers. */
export const getTexts = () =>
  screen.queryAllByText(/./).map(({ props }) =>
    [props.children]
      .flat()
      .filter((child) => typeof child !== 'object')
      .join(''),
  );
