import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect } from 'react';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { HighlightTag } from '@/features/lineupBuilder/players/HighlightTag';
import { useFresh } from '@/hooks/useFresh';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { Body } from '@/kit/text/Body';
import type { GameweekRecord } from '@/records/gameweeks';
import {
  selectAreFootballLineupsKnown,
  selectCurrentFootballDraftId,
  selectFootballDraftLineupsCount,
  selectLineupBuilderHasFailed,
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
 * The newest answer counts until there is a newer one, also while that is asked for or fails. Without any, whoever tries
 * is told by the server.
 */
const useCanExport = (gameweek: GameweekRecord | null | undefined, isNext: boolean) => {
  const dispatch = useAppDispatch();
  const draftId = useAppSelector(selectCurrentFootballDraftId);
  // Whoever closes the sheet before an export is answered wants to know how that one stands. That it has failed is read
  // first: an answer about another export would take the notice away.
  const isToBeAsked = useAppSelector(
    (state) => selectRefetchCanExport(state) && !selectExportInProgress(state) && !selectHasExportFailed(state),
  );
  const isKnown = !!draftId && !!gameweek;
  const { data, isError, refetch } = useGetCanExportLineupsQuery(
    isKnown ? { draftId, gameweekNumber: gameweek.GwNumber } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  useEffect(() => {
    if (!isToBeAsked) return;
    dispatch(setRefetchCanExport(false));
    if (isKnown) void refetch();
  }, [dispatch, isKnown, isToBeAsked, refetch]);
  // A deadline may have passed by this phone's clock before it did so for the server.
  const isRefused = isNext && data?.canExport === false;
  useFresh(() => void dispatch(setRefetchCanExport(true)), ONE_MINUTE_AS_MS, { when: isRefused, isAsked: true });
  return data?.canExport ?? (isError || !!data);
};

const BetaTag = () => <HighlightTag label={useWrite()('utils.beta')} />;

interface ExportDisabledProps {
  nextGameweekNumber: number;
  selectedGameweek?: GameweekRecord | null;
}

/** Why lineups of this gameweek cannot be exported. */
const ExportDisabled = ({ nextGameweekNumber, selectedGameweek }: ExportDisabledProps) => {
  const write = useWrite();
  const isPast = !!selectedGameweek && selectedGameweek.GwNumber < nextGameweekNumber;
  return (
    <Body colorRef="onSurfaceVariant">
      {write(`lineupBuilder.export.${isPast ? 'notAvailablePast' : 'notAvailable'}`)}
    </Body>
  );
};

const { PendingApproval, InProcess } = ExportLUBStatus;

/** Sends the lineups of the current draft to the outside game, and tells how the last export went. */
export const ExportLineups = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const count = useAppSelector(selectFootballDraftLineupsCount);
  const isAwaited = useAppSelector(
    (state) => !selectAreFootballLineupsKnown(state) && !selectLineupBuilderHasFailed(state),
  );
  const draftId = useAppSelector(selectCurrentFootballDraftId);
  const gameweek = useAppSelector(selectLineupBuilderSelectedGameweek);
  const nextNumber = useAppSelector(selectLineupBuilderNextGameweekNumber);
  const status = useAppSelector(selectLastExportedBatch)?.status;
  const isExporting = useAppSelector(selectExportInProgress);
  const isNext = gameweek?.GwNumber === nextNumber;
  const canExport = useCanExport(gameweek, isNext);
  useDraftsListBottomSheets();
  if (!count) return isAwaited ? <ButtonSkeleton width="100%" /> : null;
  return (
    <>
      <FilledButton
        primary
        icon="Vexalo"
        title={write('lineupBuilder.export.exportLineups', { count })}
        disabled={!canExport || !isNext || status === PendingApproval || status === InProcess}
        isLoading={isExporting}
        Tag={BetaTag}
        onPress={() => void dispatch(exportLineups({ force: false, draft: { draftId, gameweekNumber: nextNumber } }))}
      />
      {isNext ? <LastBatchStatus /> : <ExportDisabled nextGameweekNumber={nextNumber} selectedGameweek={gameweek} />}
    </>
  );
};
