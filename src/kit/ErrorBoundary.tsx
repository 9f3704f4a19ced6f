import { Children, Component, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { reportError } from '@/platform/crashReports';
import { refetchAll } from '@/store/refetchAll';
import { useAppDispatch } from '@/store/store';
import { hideSplashScreen } from '@/store/utils/operations';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { FilledButton } from './buttons/FilledButton';
import { Body } from './text/Body';
import { ThemedView } from './themed/ThemedView';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Whether the boundary wraps only a section of a screen, so that the error is shown in a small tile. */
  small?: boolean;
  /**
   * Called on retry to refetch data outside of the request cache that may have caused the error. Cached data is always
   * refetched.
   */
  refetch?: () => Promise<unknown>;
}

const FailureMessage = ({
  small,
  refetch,
  onRetry,
}: Omit<ErrorBoundaryProps, 'children'> & { onRetry: () => void }) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  useAnnouncement(translate('app.screenFailed'));
  const [isRetrying, setIsRetrying] = useState(false);
  const retry = async () => {
    setIsRetrying(true);
    await Promise.all([dispatch(refetchAll()), refetch?.()]);
    onRetry();
  };
  return (
    <ThemedView
      role="alert"
      backgroundColorRef="surface"
      // the splash screen is still visible if the very first screen fails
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
    return <FailureMessage small={small} refetch={refetch} onRetry={() => this.setState({ failed: false })} />;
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
