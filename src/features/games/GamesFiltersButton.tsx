import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { selectGamesFiltersNumberEnabled } from '@/store/games/selectors';

/**
 * Floating button over a list of games. The list needs a bottom padding of `FLOATING_BUTTON_TOTAL_HEIGHT`, so that the
 * button doesn't cover its last game.
 */
export const GamesFiltersButton = () => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <FloatingFilterButton
      title={t('filters.filters')}
      notificationCountSelector={selectGamesFiltersNumberEnabled}
      onPress={() => push('GamesFilters')}
    />
  );
};
