import { Children, Component, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { reportError } from '@/platform/crashReports';
import { askAllAnew } from '@/store/askAllAnew';
import { useAppDispatch } from '@/store/store';
import { hideSplashScreen } from '@/store/utils/operations';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { FilledButton } from './buttons/FilledButton';
import { Body } from './text/Body';
import { ThemedView } from './themed/ThemedView';

interface SafetyNetProps {
  children: ReactNode;
  /** In place of the whole screen's failure. */
  small?: boolean;
  /** For what they show beside the request cache, which is asked anew in any case: it may be what they throw at. */
  askAnew?: () => Promise<unknown>;
}

const Failure = ({ small, askAnew, onRetry }: Omit<SafetyNetProps, 'children'> & { onRetry: () => void }) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  useAnnouncement(translate('app.screenFailed'));
  const [isAsking, setIsAsking] = useState(false);
  const retry = async () => {
    setIsAsking(true);
    await Promise.all([dispatch(askAllAnew()), askAnew?.()]);
    onRetry();
  };
  return (
    <ThemedView
      role="alert"
      backgroundColorRef="surface"
      onLayout={() => void dispatch(hideSplashScreen())} // it may stand in for the very first screen
      style={small ? styles.tile : styles.page}
    >
      <Body style={styles.text}>{translate('app.screenFailed')}</Body>
      <FilledButton autoWidth disabled={isAsking} title={write('app.tryAgain')} onPress={() => void retry()} />
    </ThemedView>
  );
};

/** Stands in for a screen, or a part of one, that throws, so that the rest of the app keeps working. */
export class SafetyNet extends Component<SafetyNetProps, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch = reportError;
  override render() {
    const { children, small, askAnew } = this.props;
    if (!this.state.failed) return children;
    return <Failure small={small} askAnew={askAnew} onRetry={() => this.setState({ failed: false })} />;
  }
}

/** Parts of a page, each with a net of its own. */
export const Parts = ({ children }: { children: ReactNode }) =>
  Children.map(children, (part) => part && <SafetyNet small>{part}</SafetyNet>);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center', padding: 24 },
  tile: { alignItems: 'center', borderRadius: BORDER_RADIUS.medium, gap: SPACING.s, padding: SPACING.l },
  text: { textAlign: 'center' },
});
