import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { selectLeaderboardsShowLineups } from '@/store/results/leaderboardsSelectors';

/** Toggle that shows or hides each lineup's players in the leaderboard. */
export const ShowLineupsToggle = ({ onToggle }: { onToggle: (value: boolean) => void }) => {
  const translate = useTranslate();
  return (
    <BottomSheetToggle
      title={translate('gwCenter.filters.showLineupDetails')}
      subtitle={translate('gwCenter.filters.showLineupDetails2')}
      valueSelector={selectLeaderboardsShowLineups}
      onToggle={onToggle}
    />
  );
};
