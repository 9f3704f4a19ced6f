import { GamesLoadingSkeleton } from '@/components/games/GamesLoadingSkeleton';
import { SmallEmptyState } from '@/components/lists/SmallEmptyState';
import { useTranslate } from '@/hooks/useTranslate';
import { selectAreGamesUpToDate, selectAreGameweekGamesFetched, selectGamesListLoading } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';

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
