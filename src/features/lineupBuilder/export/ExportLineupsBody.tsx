import { skipToken } from '@reduxjs/toolkit/query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EXPORT_DEFINITIVE_STATUSES, ExportLUBStatus } from '@/constants/lineupBuilder';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

const POLLING_INTERVAL = 5000;

/** Each answer becomes the last export, and so the next view. */
const useFollowing = (isFollowing: boolean) => {
  const batch = useAppSelector(selectLastExportedBatch);
  const currentDraftId = useAppSelector(selectCurrentFootballDraftId);
  const currentNumber = useAppSelector(selectLineupBuilderSelectedGameweekNumber);
  const isActive = useIsAppActive();
  const isUnderWay = !!batch && !EXPORT_DEFINITIVE_STATUSES.includes(batch.status);
  // The manager may have gone on to another draft or gameweek since.
  const followed = isFollowing &&
    isActive &&
    isUnderWay && {
      batchId: batch.id,
      draftId: batch.draft || currentDraftId,
      gameweekNumber: batch.gwNumber ?? currentNumber,
    };
  useGetExportStatusQuery(followed || skipToken, {
    pollingInterval: POLLING_INTERVAL,
    refetchOnMountOrArgChange: true,
  });
};

interface ViewProps {
  icon: IconName;
  colorRef: ColorRef;
  texts: string[];
  children?: ReactNode;
}

const ExportView = ({ icon, colorRef, texts, children }: ViewProps) => (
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
  const write = useWrite();
  const { url = '', countLineups } = useAppSelector(selectLastExportedBatch) ?? {};
  return (
    <ExportView
      icon="Vexalo"
      colorRef="onSurfaceVariant"
      texts={[
        write('lineupBuilder.export.lineupsSent', { count: countLineups?.submitted ?? 0 }),
        write('lineupBuilder.export.clickToExport'),
      ]}
    >
      <FilledButton
        primary
        disabled={!url}
        title={write('lineupBuilder.export.finaliseExport')}
        onPress={() => void goToExternalLink(url)}
      />
    </ExportView>
  );
};

const EndedWithLineupErrors = () => {
  const translate = useTranslate();
  const write = useWrite();
  const { url, countLineups } = useAppSelector(selectLastExportedBatch) ?? {};
  const { cancelled = 0, ignored = 0, refused = 0, total = 0 } = countLineups ?? {};
  const count = cancelled + ignored + refused;
  return (
    <ExportView
      icon="Error"
      colorRef="qualityScaleBadOnSurfaceContainer"
      texts={[
        write('lineupBuilder.export.exportPartialSuccess') +
          translate('lineupBuilder.export.exportPartialSuccessLineups', { count, total }),
      ]}
    >
      {!!url && (
        <FilledButton
          neutral
          title={write('lineupBuilder.export.viewFailedExports')}
          onPress={() => void goToExternalLink(url)}
        />
      )}
    </ExportView>
  );
};

const CloseButton = ({ close }: { close: () => void }) => (
  <FilledButton neutral title={useWrite()('buttons.close')} onPress={close} />
);

const ExportSuccessful = ({ close }: { close: () => void }) => (
  <ExportView
    icon="CheckCircle"
    colorRef="qualityScaleExcellentOnSurfaceContainer"
    texts={[useWrite()('lineupBuilder.export.exportSuccessful')]}
  >
    <CloseButton close={close} />
  </ExportView>
);

const ExportFailed = ({ close }: { close: () => void }) => {
  const write = useWrite();
  const status = useAppSelector(selectLastExportedBatch)?.status;
  const errorCode = useAppSelector(selectLineupsExportError);
  const hasFailed = useAppSelector(selectHasExportFailed);
  const reason =
    !errorCode && hasFailed
      ? write('lineupBuilder.export.failedExportReasons.unknown')
      : getFailedExportReason(status, errorCode);
  return (
    <ExportView
      icon="Cancel"
      colorRef="qualityScaleTerribleOnSurfaceContainer"
      texts={[`${write('lineupBuilder.export.failedExportShort')}\n${reason}`]}
    >
      <CloseButton close={close} />
    </ExportView>
  );
};

const useView = (close: () => void) => {
  const status = useAppSelector(selectLastExportedBatch)?.status;
  const isRefused = useAppSelector((state) => !!selectLineupsExportError(state) || selectHasExportFailed(state));
  if (isRefused) return <ExportFailed close={close} />;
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

/** `isFollowing` is false once the sheet closes. */
export const ExportLineupsBody = ({ isFollowing, close }: { isFollowing: boolean; close: () => void }) => {
  useFollowing(isFollowing);
  return <View style={styles.body}>{useView(close)}</View>;
};

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: SPACING.l, padding: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
});
