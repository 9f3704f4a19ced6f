import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Icon, type IconProps } from '@/kit/icons/Icon';
import { Spoken } from '@/kit/text/Spoken';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

/** What happened to a football player, by the icon that shows it. */
const EVENTS: Partial<Record<IconName, TextKey>> = {
  Assist: 'decisiveActions.assist',
  CleanSheet: 'decisiveActions.cleanSheet',
  DoubleYellowCard: 'app.events.secondYellowCard',
  ErrorLeadToGoal: 'decisiveActions.errorLedToGoal',
  Goal: 'decisiveActions.goal',
  OwnGoal: 'decisiveActions.ownGoal',
  PenaltyFault: 'decisiveActions.penaltyConceded',
  PenaltySave: 'decisiveActions.penaltySave',
  PenaltyWon: 'decisiveActions.penaltyWon',
  RedCard: 'decisiveActions.redCard',
  SaveOnTheLine: 'decisiveActions.clearanceOffLine',
  SubIn: 'app.events.on',
  SubOff: 'app.events.off',
  SubsWithInjury: 'app.events.injured',
  YellowCard: 'decisiveActions.yellowCard',
};
/** How often it happened, or how much else did. */
const COUNTS: Partial<Record<IconName, string>> = {
  X3: '×3',
  X4: '×4',
  X5: '×5',
  X6: '×6',
  TwoMore: '+2',
  ThreeMore: '+3',
  FourMore: '+4',
  FiveMore: '+5',
  SixMore: '+6',
};

/** Gives what screen readers call such an icon. */
export const useEventName = () => {
  const translate = useTranslate();
  return (icon: IconName) => {
    const key = EVENTS[icon];
    return key ? translate(key, { count: 1 }) : (COUNTS[icon] ?? '');
  };
};

/** What happened in a game, as an icon that has a name. */
export const EventIcon = ({ name, width = SMALL_ICON_WIDTH }: Pick<IconProps, 'name' | 'width'>) => (
  <Spoken text={useEventName()(name)}>
    <Icon name={name} width={width} />
  </Spoken>
);
