import { render as renderElement } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/components/themed/ThemeProvider';
import { createStore } from '@/store/store';

/** Renders a component with a store of its own, unless one is given. */
export const render = (element: ReactElement, store = createStore()) => ({
  store,
  ...renderElement(element, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <ThemeProvider>{children}</ThemeProvider>
      </Provider>
    ),
  }),
});
