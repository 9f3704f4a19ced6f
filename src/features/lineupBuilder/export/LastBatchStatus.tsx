import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { goToExternalLink } from '@/platform/externalLinks';
import { selectCurrentFootballDraftId } from '@/store/lineupBuilder/draftSelectors';
import { selectLastExportedBatch, selectLineupBuilderSelectedGameweekNumber } from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { getFailedExportReason } from './getFailedExportReason';
import { useFullDateLocalized } from './useFullDateLocalized';

// Gradient colors of the frame around the export's status.
const INCOMPLETE = ['#FE4444', 'rgba(245, 82, 5, 0.6)'] as const;
const SUCCESSFUL_GRADIENT_COLORS = ['#25CBAF', 'rgba(51, 59, 251, 0.5)'] as const;

const GradientFrame = ({ colors, children }: { colors: readonly [string, string]; children: ReactNode }) => (
  <LinearGradient colors={colors} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }} style={styles.frame}>
    <ThemedView backgroundColorRef="transparentSurfaceContainerHigh" style={styles.content}>
      {children}
    </ThemedView>
  </LinearGradient>
);

const ExportIncomplete = ({ title, text, children }: { title: string; text: string; children?: ReactNode }) => (
  <GradientFrame colors={INCOMPLETE}>
    <View style={styles.title}>
      <Icon name="EmergencyHome" width={SMALL_ICON_WIDTH} />
      <Label size="large" style={styles.shrinking}>
        {title}
      </Label>
    </View>
    <Body size="small" colorRef="onSurfaceVariant">
      {text}
    </Body>
    {children}
  </GradientFrame>
);

/** Prompts the user to complete the pending export, which may belong to another draft. */
const FinaliseExport = ({ isSameDraftAsLastBatch, url }: { isSameDraftAsLastBatch: boolean; url: string }) => {
  const t = useT();
  const push = useNavigationPush();
  const count = useAppSelector(selectLastExportedBatch)?.countLineups?.importing ?? 0;
  const [title, text] = isSameDraftAsLastBatch
    ? (['waitingConfirmation', 'lineupsWaitingConfirmation'] as const)
    : (['anotherExportWaiting', 'anotherExportWaiting2'] as const);
  const finalizeExport = () => {
    void goToExternalLink(url);
    push('ExportLineupsStatus');
  };
  return (
    <ExportIncomplete title={t(`lineupBuilder.export.${title}`)} text={t(`lineupBuilder.export.${text}`, { count })}>
      <FilledButton primary title={t('lineupBuilder.export.finaliseExport')} onPress={finalizeExport} />
    </ExportIncomplete>
  );
};

const PartialExport = ({ failedLineups, url }: { failedLineups: number; url: string }) => {
  const t = useT();
  return (
    <ExportIncomplete
      title={t('lineupBuilder.export.partialExport')}
      text={t('lineupBuilder.export.failedLineups', { count: failedLineups })}
    >
      <FilledButton
        neutral
        title={t('lineupBuilder.export.viewFailedExports')}
        onPress={() => void goToExternalLink(url)}
      />
    </ExportIncomplete>
  );
};

interface FailedExportProps {
  date?: string;
  failedLineups: number;
  status: ExportLUBStatus;
}

const FailedExport = ({ date, failedLineups, status }: FailedExportProps) => {
  const translate = useTranslate();
  const t = useT();
  const timeString = useFullDateLocalized()(date);
  const text = translate('lineupBuilder.export.failedExportLineups', { count: failedLineups, timeString });
  return (
    <ExportIncomplete
      title={t('lineupBuilder.export.failedExport')}
      text={`${upperFirst(text)} ${getFailedExportReason(status)}`}
    />
  );
};

const SuccessfulExport = ({ date, lineupCount }: { date?: string; lineupCount: number }) => {
  const t = useT();
  const timeString = useFullDateLocalized()(date);
  return (
    <GradientFrame colors={SUCCESSFUL_GRADIENT_COLORS}>
      <View style={styles.logo}>
        <Icon name="Vexalo" width={88} />
      </View>
      <Label size="large">{t('lineupBuilder.export.successfulExport')}</Label>
      <Body size="small" colorRef="onSurfaceVariant">
        {t('lineupBuilder.export.exportedLineups', { count: lineupCount, timeString })}
      </Body>
    </GradientFrame>
  );
};

/** Status of the user's last export. */
export const LastBatchStatus = () => {
  const batch = useAppSelector(selectLastExportedBatch);
  const draftId = useAppSelector(selectCurrentFootballDraftId);
  const gameweekNumber = useAppSelector(selectLineupBuilderSelectedGameweekNumber);
  if (!batch) return null;
  const { status, date, draft, gwNumber, url = '', countLineups: { refused = 0, imported = 0 } = {} } = batch;
  switch (status) {
    case ExportLUBStatus.PendingApproval:
      return <FinaliseExport isSameDraftAsLastBatch={draft === draftId && gwNumber === gameweekNumber} url={url} />;
    case ExportLUBStatus.EndedWithLineupErrors:
      return <PartialExport failedLineups={refused} url={url} />;
    case ExportLUBStatus.Expired:
    case ExportLUBStatus.Declined:
    case ExportLUBStatus.Failed:
      return <FailedExport date={date} failedLineups={refused} status={status} />;
    case ExportLUBStatus.EndedSuccessfully:
      return <SuccessfulExport date={date} lineupCount={imported} />;
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  frame: { borderRadius: BORDER_RADIUS.medium, overflow: 'hidden', width: '100%' },
  content: { gap: SPACING.s, padding: SPACING.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  shrinking: { flexShrink: 1 },
  logo: { bottom: 0, opacity: 0.1, position: 'absolute', right: 0 },
});
