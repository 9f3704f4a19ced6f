import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { selectGamesFiltersNumberEnabled } from '@/store/games/selectors';
import { upperFirst } from '@/utils/upperFirst';

/** Floats over the games lists, which leave it `FLOATING_BUTTON_TOTAL_HEIGHT` at their end. */
export const GamesFiltersButton = () => {
  const translate = useTranslate();
  const push = useNavigationPush();
  return (
    <FloatingFilterButton
      title={upperFirst(translate('filters.filters'))}
      notificationCountSelector={selectGamesFiltersNumberEnabled}
      onPress={() => push('GamesFilters')}
    />
  );
};
