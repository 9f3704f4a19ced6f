import { useTranslate } from '@/hooks/useTranslate';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { selectAreGamesUpToDate, selectAreGameweekGamesFetched, selectGamesListLoading } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { GamesLoadingSkeleton } from './GamesLoadingSkeleton';

/** Where there is no game, or none yet. */
export const NoGames = () => {
  const translate = useTranslate();
  const isLoading = useAppSelector(selectGamesListLoading);
  const isAboutToLoad = useAppSelector(
    (state) => !selectAreGamesUpToDate(state) && !selectAreGameweekGamesFetched(state),
  );
  return isLoading || isAboutToLoad ? (
    <GamesLoadingSkeleton />
  ) : (
    <SmallEmptyState icon="whistle" text={translate('gwCenter.emptyStates.noGames')} />
  );
};
