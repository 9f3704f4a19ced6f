import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { fetchGames } from '@/store/games/operations';
import {
  selectAreGamesUpToDate,
  selectAreGameweekGamesFetched,
  selectGamesListLoading,
  selectHaveGamesFailed,
} from '@/store/games/selectors';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';

const BALLS: { [sport in Sports]?: 'basketball' | 'baseball' } = {
  [Sports.VexaloBasketball]: 'basketball',
  [Sports.VexaloBaseball]: 'baseball',
};

/** Where there is no game, none yet, or none to be had. Games that are awaited may have a title above them. */
export const NoGames = ({ withTitle }: { withTitle?: boolean }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const isLoading = useAppSelector(selectGamesListLoading);
  const isAboutToLoad = useAppSelector(
    (state) => !selectAreGamesUpToDate(state) && !selectAreGameweekGamesFetched(state),
  );
  const haveFailed = useAppSelector(selectHaveGamesFailed);
  if (isLoading || isAboutToLoad) return <GamesLoadingSkeleton withTitle={withTitle} />;
  if (haveFailed) return <RequestFailure onRetry={() => void dispatch(fetchGames())} />;
  return <SmallEmptyState icon={BALLS[sport] ?? 'whistle'} text={translate('gwCenter.emptyStates.noGames')} />;
};
