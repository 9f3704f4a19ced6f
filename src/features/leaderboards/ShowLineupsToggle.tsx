import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { selectLeaderboardsShowLineups } from '@/store/results/leaderboardsSelectors';

/** Shows or hides the players in each row of the leaderboard. */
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
