import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { fetchGames } from '@/store/games/operations';
import {
  selectAreGamesUpToDate,
  selectAreGameweekGamesFetched,
  selectGamesListLoading,
  selectHasGamesRequestFailed,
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
export const GamesListPlaceholder = ({ withTitle }: { withTitle?: boolean }) => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(selectGameweekCenterSport);
  const isLoading = useAppSelector(selectGamesListLoading);
  const isAboutToLoad = useAppSelector(
    (state) => !selectAreGamesUpToDate(state) && !selectAreGameweekGamesFetched(state),
  );
  const haveGamesFailed = useAppSelector(selectHasGamesRequestFailed);
  if (isLoading || isAboutToLoad) return <GamesLoadingSkeleton withTitle={withTitle} />;
  if (haveGamesFailed) return <RequestErrorMessage onRetry={() => void dispatch(fetchGames())} />;
  return <SmallEmptyState icon={SPORT_ICONS[sport] ?? 'whistle'} text={translate('gwCenter.emptyStates.noGames')} />;
};
