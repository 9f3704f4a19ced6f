import { GameweekPageHeader } from '@/components/gameweeks/GameweekPageHeader';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useT } from '@/hooks/useT';
import { getGameweekLabelRef } from '@/i18n/gameweekTexts';
import type { RouteName } from '@/platform/navigation';
import {
  selectLineupBuilderCurrentGameweekNumber,
  selectLineupBuilderNextGameweekNumber,
  selectLineupBuilderPreviousGameweekNumber,
  selectLineupBuilderSelectedGameweek,
  selectLineupBuilderSport,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { getFullGameweekStatus } from '@/utils/gameweeks';

interface LineupBuilderPageHeaderProps {
  /** Route of the page that shows the header. */
  page: RouteName;
  title: string;
}

/** Header of a lineup builder page, with the selected sport and gameweek. */
export const LineupBuilderPageHeader = (props: LineupBuilderPageHeaderProps) => {
  const t = useT();
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectLineupBuilderSelectedGameweek);
  const gameweekStatus = getFullGameweekStatus(
    gameweek,
    useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    useAppSelector(selectLineupBuilderNextGameweekNumber),
    useAppSelector(selectLineupBuilderPreviousGameweekNumber),
  );
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(gameweek);
  return (
    <GameweekPageHeader
      {...props}
      subTitle={t(`sportsShort.${sport}`)}
      gameweek={[t(getGameweekLabelRef(gameweekStatus)), gameweekText, datesText].join(' · ')}
    />
  );
};
