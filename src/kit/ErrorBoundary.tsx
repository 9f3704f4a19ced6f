import { Children, Component, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useScreenReaderAnnouncement } from '@/hooks/useScreenReaderAnnouncement';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { reportError } from '@/platform/crashReports';
import { refetchAllQueries } from '@/store/refetchAllQueries';
import { useAppDispatch } from '@/store/store';
import { hideSplashScreen } from '@/store/utils/operations';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { FilledButton } from './buttons/FilledButton';
import { Body } from './text/Body';
import { ThemedView } from './themed/ThemedView';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shows the error in a small tile, for a boundary around a section of a screen. */
  small?: boolean;
  /**
   * Refetches data outside of the request cache that may have caused the error. Called when the user retries. Cached
   * data is always refetched.
   */
  refetch?: () => Promise<unknown>;
}

const ErrorFallback = ({ small, refetch, onRetry }: Omit<ErrorBoundaryProps, 'children'> & { onRetry: () => void }) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  useScreenReaderAnnouncement(translate('app.screenFailed'));
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = async () => {
    setIsRetrying(true);
    await Promise.all([dispatch(refetchAllQueries()), refetch?.()]);
    onRetry();
  };
  return (
    <ThemedView
      role="alert"
      backgroundColorRef="surface"
      // the splash screen is still visible if the app fails at startup
      onLayout={() => void dispatch(hideSplashScreen())}
      style={small ? styles.tile : styles.page}
    >
      <Body style={styles.text}>{translate('app.screenFailed')}</Body>
      <FilledButton autoWidth disabled={isRetrying} title={t('app.tryAgain')} onPress={() => void retry()} />
    </ThemedView>
  );
};

/**
 * Shows an error message instead of a screen or section that throws an error, so that the rest of the app keeps
 * working.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch = reportError;
  override render() {
    const { children, small, refetch } = this.props;
    if (!this.state.failed) return children;
    return <ErrorFallback small={small} refetch={refetch} onRetry={() => this.setState({ failed: false })} />;
  }
}

/** Wraps each child in its own error boundary, so that an error replaces only that section of the page. */
export const ErrorBoundaries = ({ children }: { children: ReactNode }) =>
  Children.map(children, (section) => section && <ErrorBoundary small>{section}</ErrorBoundary>);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center', padding: 24 },
  tile: { alignItems: 'center', borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, padding: SPACING.l },
  text: { textAlign: 'center' },
});
