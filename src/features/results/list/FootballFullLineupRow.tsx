import { useCallback } from 'react';
import { FootballFullLineup } from '@/components/lineups/full/FootballFullLineup';
import { selectLineupIndexToShare } from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupIndexToShare } from '@/store/gameweeks/gameweekCenterSlice';
import { useAppDispatch } from '@/store/store';
import type { FullLineupRowProps } from './LineupsResultsFlatlist';

/** A football lineup whole, which the list shares when it is asked to. */
export const FootballFullLineupRow = ({ item, isUserLineups, managerSlug, managerNickname }: FullLineupRowProps) => {
  const dispatch = useAppDispatch();
  const reset = useCallback(() => void dispatch(setLineupIndexToShare(null)), [dispatch]);
  return (
    <FootballFullLineup
      index={item.index}
      lineupId={item.lineupId}
      managerNickname={managerNickname}
      managerSlug={managerSlug}
      showHideBtn={isUserLineups}
      lineupIndexToShareSelector={selectLineupIndexToShare}
      resetShareLineupTriggered={reset}
    />
  );
};
