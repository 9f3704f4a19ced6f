import { StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import { buildInfo } from '@/platform/buildInfo';
import { isIos } from '@/platform/operatingSystem';
import { selectNotificationsToken } from '@/store/notifications/selectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

const { version, buildNumber, runtimeVersion, channel, updateId } = buildInfo;

const VERSION_TEXT = `Version ${version}`;
/** Information for testers. Builds for the production channel only show the version. */
const BUILD_DETAILS = [
  `${isIos ? 'iOS build number' : 'Android version code'} ${buildNumber}`,
  `Runtime version ${runtimeVersion}`,
  channel ? `Update channel ${channel}` : 'No update channel for this build',
  updateId ? `${isIos ? 'iOS' : 'Android'} update ID : ${updateId}` : 'Running the native bundle without update',
];

export const AppData = () => {
  const notificationsToken = useAppSelector(selectNotificationsToken);
  const notificationsStatus = notificationsToken
    ? `Notifications token : ${notificationsToken}`
    : 'Notifications disabled.';
  const lines = channel?.includes('production')
    ? [VERSION_TEXT]
    : [VERSION_TEXT, ...BUILD_DETAILS, notificationsStatus];
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.lines}>
      {lines.map((line) => (
        <Body key={line} size="small" colorRef="onSurfaceVariant">
          {line}
        </Body>
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  lines: { borderTopWidth: 1, gap: SPACING.xxs, marginTop: SPACING.l, paddingTop: SPACING.l },
});
