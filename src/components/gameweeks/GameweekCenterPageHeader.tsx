import { useOnAppReturn } from '@/hooks/useAutoRefresh';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import type { IconButtonProps } from '@/kit/buttons/IconButton';
import type { RouteName } from '@/platform/navigation';
import {
  selectGameweekCenterSelectedGameWeek,
  selectGameweekCenterSelectedGameweekLabelRef,
  selectGameweekCenterSport,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { leaveFinishedGameweek } from '@/store/gameweeks/selection';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GameweekPageHeader } from './GameweekPageHeader';

export interface GameweekCenterPageHeaderProps {
  /** The route that the back button closes. */
  page: RouteName;
  title: string;
  /** Shown instead of the sport. */
  subTitle?: string;
  /**
   * Whether to show the gameweek. If it is hidden, returning to the app never switches to the current gameweek, because
   * the user wouldn't notice.
   */
  displayGameweek?: boolean;
  iconRight?: IconButtonProps;
  /** Shown to the left of `iconRight`. */
  secondIconRight?: IconButtonProps;
}

/** The header of screens that open from the gameweek center. */
export const GameweekCenterPageHeader = ({
  subTitle,
  displayGameweek = true,
  iconRight,
  secondIconRight,
  ...headerProps
}: GameweekCenterPageHeaderProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  useOnAppReturn((leftAt) => dispatch(leaveFinishedGameweek(leftAt)), displayGameweek);
  const sport = useAppSelector(selectGameweekCenterSport);
  const labelKey = useAppSelector(selectGameweekCenterSelectedGameweekLabelRef);
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(
    useAppSelector(selectGameweekCenterSelectedGameWeek),
  );
  return (
    <GameweekPageHeader
      {...headerProps}
      subTitle={subTitle ?? (displayGameweek ? t(`sportsShort.${sport}` as TextKey) : undefined)}
      gameweek={displayGameweek ? [t(labelKey), gameweekText, datesText].join(' · ') : undefined}
      buttons={[secondIconRight, iconRight]}
    />
  );
};
