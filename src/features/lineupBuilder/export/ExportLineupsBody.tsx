import { skipToken } from '@reduxjs/toolkit/query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { goToExternalLink } from '@/platform/externalLinks';
import { selectCurrentFootballDraftId } from '@/store/lineupBuilder/draftSelectors';
import { useGetExportStatusQuery } from '@/store/lineupBuilder/exportLineups';
import {
  selectHasExportFailed,
  selectLastExportedBatch,
  selectLineupBuilderSelectedGameweekNumber,
  selectLineupsExportError,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import type { IconName } from '@/theme/icons/iconNames';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { ConfirmPartialExport } from './ConfirmPartialExport';
import { getFailedExportReason } from './getFailedExportReason';

const POLLING_INTERVAL_MS = 5000;

/**
 * Polls the status of the last export until it is final. The responses update the store, from which the status is
 * rendered.
 */
const usePollExportStatus = (shouldPoll: boolean) => {
  const batch = useAppSelector(selectLastExportedBatch);
  const currentDraftId = useAppSelector(selectCurrentFootballDraftId);
  const currentGameweekNumber = useAppSelector(selectLineupBuilderSelectedGameweekNumber);
  const isActive = useIsAppActive();
  const isInProgress = !!batch && !EXPORT_DEFINITIVE_STATUSES.includes(batch.status);
  // Prefer the export's own draft and gameweek, because the user may have selected others since.
  const polledExport = shouldPoll &&
    isActive &&
    isInProgress && {
      batchId: batch.id,
      draftId: batch.draft || currentDraftId,
      gameweekNumber: batch.gwNumber ?? currentGameweekNumber,
    };
  useGetExportStatusQuery(polledExport || skipToken, {
    pollingInterval: POLLING_INTERVAL_MS,
    refetchOnMountOrArgChange: true,
  });
};

interface ExportStatusMessageProps {
  icon: IconName;
  colorRef: ColorRef;
  texts: string[];
  children?: ReactNode;
}

const ExportStatusMessage = ({ icon, colorRef, texts, children }: ExportStatusMessageProps) => (
  <>
    <Icon name={icon} colorRef={colorRef} width={64} />
    {texts.map((text) => (
      <Body key={text} size="large" colorRef={colorRef} style={styles.text}>
        {text}
      </Body>
    ))}
    {children}
  </>
);

const PendingApproval = () => {
  const t = useT();
  const { url = '', countLineups } = useAppSelector(selectLastExportedBatch) ?? {};
  return (
    <ExportStatusMessage
      icon="Vexalo"
      colorRef="onSurfaceVariant"
      texts={[
        t('lineupBuilder.export.lineupsSent', { count: countLineups?.submitted ?? 0 }),
        t('lineupBuilder.export.clickToExport'),
      ]}
    >
      <FilledButton
        primary
        disabled={!url}
        title={t('lineupBuilder.export.finaliseExport')}
        onPress={() => void goToExternalLink(url)}
      />
    </ExportStatusMessage>
  );
};

const EndedWithLineupErrors = () => {
  const translate = useTranslate();
  const t = useT();
  const { url, countLineups } = useAppSelector(selectLastExportedBatch) ?? {};
  const { cancelled = 0, ignored = 0, refused = 0, total = 0 } = countLineups ?? {};
  const failedCount = cancelled + ignored + refused;
  return (
    <ExportStatusMessage
      icon="Error"
      colorRef="qualityScaleBadOnSurfaceContainer"
      texts={[
        t('lineupBuilder.export.exportPartialSuccess') +
          translate('lineupBuilder.export.exportPartialSuccessLineups', { count: failedCount, total }),
      ]}
    >
      {!!url && (
        <FilledButton
          neutral
          title={t('lineupBuilder.export.viewFailedExports')}
          onPress={() => void goToExternalLink(url)}
        />
      )}
    </ExportStatusMessage>
  );
};

const CloseButton = ({ close }: { close: () => void }) => (
  <FilledButton neutral title={useT()('buttons.close')} onPress={close} />
);

const ExportSuccessful = ({ close }: { close: () => void }) => (
  <>
    <Icon name="CheckCircle" colorRef="qualityScaleExcellentOnSurfaceContainer" width={64} />
    <Body size="large">{useT()('lineupBuilder.export.exportSuccessful')}</Body>
    <CloseButton close={close} />
  </>
);

const ExportFailed = ({ close }: { close: () => void }) => {
  const t = useT();
  const status = useAppSelector(selectLastExportedBatch)?.status;
  const errorCode = useAppSelector(selectLineupsExportError);
  const hasFailed = useAppSelector(selectHasExportFailed);
  const reason =
    !errorCode && hasFailed
      ? t('lineupBuilder.export.failedExportReasons.unknown')
      : getFailedExportReason(status, errorCode);
  return (
    <ExportStatusMessage
      icon="Cancel"
      colorRef="qualityScaleTerribleOnSurfaceContainer"
      texts={[`${t('lineupBuilder.export.failedExportShort')}\n${reason}`]}
    >
      <CloseButton close={close} />
    </ExportStatusMessage>
  );
};

const useExportStatusContent = (close: () => void) => {
  const status = useAppSelector(selectLastExportedBatch)?.status;
  const hasRequestFailed = useAppSelector((state) => !!selectLineupsExportError(state) || selectHasExportFailed(state));
  if (hasRequestFailed) return <ExportFailed close={close} />;
  switch (status) {
    case ExportLUBStatus.Expired:
    case ExportLUBStatus.Declined:
    case ExportLUBStatus.Failed:
      return <ExportFailed close={close} />;
    case ExportLUBStatus.NotExported:
      return <ConfirmPartialExport />;
    case ExportLUBStatus.PendingApproval:
      return <PendingApproval />;
    case ExportLUBStatus.EndedWithLineupErrors:
      return <EndedWithLineupErrors />;
    case ExportLUBStatus.EndedSuccessfully:
      return <ExportSuccessful close={close} />;
    default:
      return null;
  }
};

/** Status of the last export. `shouldPoll` is false while the bottom sheet closes. */
export const ExportLineupsBody = ({ shouldPoll, close }: { shouldPoll: boolean; close: () => void }) => {
  usePollExportStatus(shouldPoll);
  return <View style={styles.body}>{useExportStatusContent(close)}</View>;
};

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
});
