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
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';

/** Where there is no game, none yet, or none to be had. */
export const NoGames = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectGamesListLoading);
  const isAboutToLoad = useAppSelector(
    (state) => !selectAreGamesUpToDate(state) && !selectAreGameweekGamesFetched(state),
  );
  const haveFailed = useAppSelector(selectHaveGamesFailed);
  if (isLoading || isAboutToLoad) return <GamesLoadingSkeleton />;
  if (haveFailed) return <RequestFailure onRetry={() => void dispatch(fetchGames())} />;
  return <SmallEmptyState icon="whistle" text={translate('gwCenter.emptyStates.noGames')} />;
};
