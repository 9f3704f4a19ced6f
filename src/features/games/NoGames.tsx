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

const SPORT_ICONS: { [sport in Sports]?: 'basketball' | 'baseball' } = {
  [Sports.VexaloBasketball]: 'basketball',
  [Sports.VexaloBaseball]: 'baseball',
};

/**
 * Replaces an empty list of games with a skeleton, an error message or an empty state. `withTitle` only affects the
 * skeleton.
 */
export const NoGames = ({ withTitle }: { withTitle?: boolean }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const isLoading = useAppSelector(selectGamesListLoading);
  const isAboutToLoad = useAppSelector(
    (state) => !selectAreGamesUpToDate(state) && !selectAreGameweekGamesFetched(state),
  );
  const haveGamesFailed = useAppSelector(selectHaveGamesFailed);
  if (isLoading || isAboutToLoad) return <GamesLoadingSkeleton withTitle={withTitle} />;
  if (haveGamesFailed) return <RequestFailure onRetry={() => void dispatch(fetchGames())} />;
  return <SmallEmptyState icon={SPORT_ICONS[sport] ?? 'whistle'} text={translate('gwCenter.emptyStates.noGames')} />;
};
