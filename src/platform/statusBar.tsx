import { useLayoutEffect, useSyncExternalStore, type ComponentType, type ReactNode } from 'react';
import { StatusBar as ReactNativeStatusBar } from 'react-native';
import { InnerScreen, ScreenContext, type ScreenProps } from 'react-native-screens';
import { isIos } from './operatingSystem';

export interface StatusBarProps {
  hidden: boolean;
  /** Color of the text and icons. */
  style: 'light' | 'dark';
}

/** Props of the status bars that are rendered. The last one applies. */
let statusBars: StatusBarProps[] = [];
const listeners = new Set<() => void>();
const changeStatusBars = (newStatusBars: StatusBarProps[]) => {
  statusBars = newStatusBars;
  listeners.forEach((listener) => listener());
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const IosStatusBar = ({ hidden, style }: StatusBarProps) => {
  useLayoutEffect(() => {
    const statusBar = { hidden, style };
    changeStatusBars([...statusBars, statusBar]);
    return () => changeStatusBars(statusBars.filter((other) => other !== statusBar));
  }, [hidden, style]);
  return null;
};

const DefaultStatusBar = ({ hidden, style }: StatusBarProps) => (
  <ReactNativeStatusBar hidden={hidden} barStyle={`${style}-content`} />
);

/** Changes the status bar while this is rendered, unless a newer one is. */
export const StatusBar = isIos ? IosStatusBar : DefaultStatusBar;

const NativeScreen = InnerScreen as ComponentType<ScreenProps>;
const ScreenWithStatusBar = (props: ScreenProps) => {
  // Read separately, so that screens only re-render if a value changes.
  const hidden = useSyncExternalStore(subscribe, () => statusBars.at(-1)?.hidden);
  const style = useSyncExternalStore(subscribe, () => statusBars.at(-1)?.style);
  return <NativeScreen {...props} statusBarHidden={hidden} statusBarStyle={style} />;
};

/**
 * Contains all screens. On iOS, each of them tells the system how the status bar should look, because React Native's
 * `StatusBar` has no effect in apps that are built with Xcode 27. In development builds, the bar keeps its default look.
 */
export const StatusBarScreens = ({ children }: { children: ReactNode }) =>
  isIos ? <ScreenContext value={ScreenWithStatusBar as typeof InnerScreen}>{children}</ScreenContext> : children;
