import { render as renderElement, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/kit/themed/ThemeProvider';
import { apiSlice } from '@/store/apiSlice';
import { createStore } from '@/store/store';

// The request cache keeps responses for a minute after a screen unmounts, so it is cleared after each test.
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

/** Returns all rendered text, in order. */
export const getTexts = () =>
  screen.queryAllByText(/./).map(({ props }) =>
    [props.children]
      .flat()
      .filter((child) => typeof child !== 'object')
      .join(''),
  );
