import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { selectGamesFiltersNumberEnabled } from '@/store/games/selectors';

/** Floats over the games lists, which leave it `FLOATING_BUTTON_TOTAL_HEIGHT` at their end. */
export const GamesFiltersButton = () => {
  const write = useWrite();
  const push = useNavigationPush();
  return (
    <FloatingFilterButton
      title={write('filters.filters')}
      notificationCountSelector={selectGamesFiltersNumberEnabled}
      onPress={() => push('GamesFilters')}
    />
  );
};
