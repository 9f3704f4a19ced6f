import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useAnnouncement } from '@/hooks/useAnnouncement';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { reportError } from '@/platform/crashReports';
import { useAppDispatch } from '@/store/store';
import { hideSplashScreen } from '@/store/utils/operations';
import { FilledButton } from './buttons/FilledButton';
import { Body } from './text/Body';
import { ThemedView } from './themed/ThemedView';

const Failure = ({ onRetry }: { onRetry: () => void }) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  useAnnouncement(translate('app.screenFailed'));
  return (
    <ThemedView
      role="alert"
      backgroundColorRef="surface"
      onLayout={() => void dispatch(hideSplashScreen())} // it may stand in for the very first screen
      style={styles.page}
    >
      <Body style={styles.text}>{translate('app.screenFailed')}</Body>
      <FilledButton autoWidth title={write('app.tryAgain')} onPress={onRetry} />
    </ThemedView>
  );
};

/** Stands in for a screen that throws, so that the rest of the app keeps working. */
export class SafetyNet extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch = reportError;
  override render() {
    return this.state.failed ? <Failure onRetry={() => this.setState({ failed: false })} /> : this.props.children;
  }
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
});
