import { useAppReturn } from '@/hooks/useFresh';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import type { IconButtonProps } from '@/kit/buttons/IconButton';
import type { RouteName } from '@/platform/navigation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekLabelRef,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { followCalendar } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GameweekPageHeader } from './GameweekPageHeader';

export interface GameweekCenterPageHeaderProps {
  /** The page's own route. */
  page: RouteName;
  title: string;
  /** In place of the sport. */
  subTitle?: string;
  /** Where none is named, the current one never takes its place: nobody who comes back would notice. */
  displayGameweek?: boolean;
  iconRight?: IconButtonProps;
  /** Stands left of the other one. */
  secondIconRight?: IconButtonProps;
}

/** Above every page that the gameweek center opens. */
export const GameweekCenterPageHeader = ({
  subTitle,
  displayGameweek = true,
  iconRight,
  secondIconRight,
  ...header
}: GameweekCenterPageHeaderProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  useAppReturn((leftAt) => dispatch(followCalendar(leftAt)), displayGameweek);
  const sport = useAppSelector(selectGameweekCenterSport);
  const tag = useAppSelector(selectGameweekCenterSelectedGameweekLabelRef);
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(
    useAppSelector(selectGameweekCenterSelectedGameWeek),
  );
  return (
    <GameweekPageHeader
      {...header}
      subTitle={subTitle ?? (displayGameweek ? write(`sportsShort.${sport}` as TextKey) : undefined)}
      gameweek={displayGameweek ? [write(tag), gameweekText, datesText].join(' · ') : undefined}
      buttons={[secondIconRight, iconRight]}
    />
  );
};
