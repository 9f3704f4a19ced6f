import { GameweekPageHeader } from '@/components/gameweeks/GameweekPageHeader';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useWrite } from '@/hooks/useWrite';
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
  /** The page that shows it. */
  page: RouteName;
  title: string;
}

/** Above the pages behind the lineup builder's home. */
export const LineupBuilderPageHeader = (header: LineupBuilderPageHeaderProps) => {
  const write = useWrite();
  const sport = useAppSelector(selectLineupBuilderSport);
  const gameweek = useAppSelector(selectLineupBuilderSelectedGameweek);
  const status = getFullGameweekStatus(
    gameweek,
    useAppSelector(selectLineupBuilderCurrentGameweekNumber),
    useAppSelector(selectLineupBuilderNextGameweekNumber),
    useAppSelector(selectLineupBuilderPreviousGameweekNumber),
  );
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(gameweek);
  return (
    <GameweekPageHeader
      {...header}
      subTitle={write(`sportsShort.${sport}`)}
      gameweek={[write(getGameweekLabelRef(status)), gameweekText, datesText].join(' · ')}
    />
  );
};
