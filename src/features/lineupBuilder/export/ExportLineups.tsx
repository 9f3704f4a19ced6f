import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { HighlightTag } from '@/features/lineupBuilder/players/HighlightTag';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { Body } from '@/kit/text/Body';
import type { GameweekRecord } from '@/records/gameweeks';
import {
  selectAreFootballLineupsLoaded,
  selectCurrentFootballDraftId,
  selectFootballDraftLineupsCount,
  selectHasLineupBuilderFailed,
} from '@/store/lineupBuilder/draftSelectors';
import { exportLineups, useGetCanExportLineupsQuery } from '@/store/lineupBuilder/exportLineups';
import { setRefetchCanExport } from '@/store/lineupBuilder/lineupBuilderSlice';
import {
  selectExportInProgress,
  selectHasExportFailed,
  selectLastExportedBatch,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectRefetchCanExport,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LastBatchStatus } from './LastBatchStatus';
import { useDraftsListBottomSheets } from './useDraftsListBottomSheets';

/**
 * Returns whether the lineups can be exported. If a refetch fails, the previous response still applies. If the request
 * has never succeeded, a failure enables the button and leaves the decision to the server.
 */
const useCanExport = (gameweek: GameweekRecord | null | undefined, isNextGameweek: boolean) => {
  const dispatch = useAppDispatch();
  const draftId = useAppSelector(selectCurrentFootballDraftId);
  // Wait until an export in progress has finished, so that the response includes it. After a failed export, also wait
  // until the user has read the message, because a response about another export would clear it.
  const shouldRefetch = useAppSelector(
    (state) => selectRefetchCanExport(state) && !selectExportInProgress(state) && !selectHasExportFailed(state),
  );
  const canFetch = !!draftId && !!gameweek;
  const { data, isError, refetch } = useGetCanExportLineupsQuery(
    canFetch ? { draftId, gameweekNumber: gameweek.GwNumber } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  useEffect(() => {
    if (!shouldRefetch) return;
    dispatch(setRefetchCanExport(false));
    if (canFetch) void refetch();
  }, [dispatch, canFetch, shouldRefetch, refetch]);
  // If the device's clock is ahead, the server may not have reached a deadline yet, so check again later.
  const isExportRefused = isNextGameweek && data?.canExport === false;
  useAutoRefresh(() => void dispatch(setRefetchCanExport(true)), ONE_MINUTE_AS_MS, {
    enabled: isExportRefused,
    isFetched: true,
  });
  return data?.canExport ?? (isError || !!data);
};

const BetaTag = () => <HighlightTag label={useT()('utils.beta')} />;

interface ExportDisabledProps {
  nextGameweekNumber: number;
  selectedGameweek?: GameweekRecord | null;
}

/** Explains why lineups of the selected gameweek can't be exported. */
const ExportDisabled = ({ nextGameweekNumber, selectedGameweek }: ExportDisabledProps) => {
  const t = useT();
  const isPastGameweek = !!selectedGameweek && selectedGameweek.GwNumber < nextGameweekNumber;
  return (
    <Body colorRef="onSurfaceVariant">
      {t(`lineupBuilder.export.${isPastGameweek ? 'notAvailablePast' : 'notAvailable'}`)}
    </Body>
  );
};

const { PendingApproval, InProcess } = ExportLUBStatus;

/** Button that exports the current draft's lineups to Vexalo, followed by the status of the last export. */
export const ExportLineups = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const lineupCount = useAppSelector(selectFootballDraftLineupsCount);
  const isLoading = useAppSelector(
    (state) => !selectAreFootballLineupsLoaded(state) && !selectHasLineupBuilderFailed(state),
  );
  const draftId = useAppSelector(selectCurrentFootballDraftId);
  const gameweek = useAppSelector(selectLineupBuilderSelectedGameweek);
  const nextGameweekNumber = useAppSelector(selectLineupBuilderNextGameweekNumber);
  const exportStatus = useAppSelector(selectLastExportedBatch)?.status;
  const isExporting = useAppSelector(selectExportInProgress);
  const isNextGameweek = gameweek?.GwNumber === nextGameweekNumber;
  const canExport = useCanExport(gameweek, isNextGameweek);
  useDraftsListBottomSheets();
  if (!lineupCount) return isLoading ? <ButtonSkeleton width="100%" /> : null;
  return (
    <>
      <FilledButton
        primary
        icon="Vexalo"
        title={t('lineupBuilder.export.exportLineups', { count: lineupCount })}
        disabled={!canExport || !isNextGameweek || exportStatus === PendingApproval || exportStatus === InProcess}
        isLoading={isExporting}
        Tag={BetaTag}
        onPress={() =>
          void dispatch(exportLineups({ force: false, draft: { draftId, gameweekNumber: nextGameweekNumber } }))
        }
      />
      {isNextGameweek ? (
        <LastBatchStatus />
      ) : (
        <ExportDisabled nextGameweekNumber={nextGameweekNumber} selectedGameweek={gameweek} />
      )}
    </>
  );
};
