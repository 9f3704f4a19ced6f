import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Icon, type IconProps } from '@/kit/icons/Icon';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

/** Translation keys of the events that the icons represent. */
const EVENT_NAME_KEYS: Partial<Record<IconName, TextKey>> = {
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
/** Accessible names of the icons that show how often an event happened, or how many more events there are. */
const COUNT_LABELS: Partial<Record<IconName, string>> = {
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

/** Returns a function that provides the accessible name of an event icon. */
export const useGetEventName = () => {
  const translate = useTranslate();
  return (icon: IconName) => {
    const key = EVENT_NAME_KEYS[icon];
    return key ? translate(key, { count: 1 }) : (COUNT_LABELS[icon] ?? '');
  };
};

/** An event of a football game, as an icon with an accessible name. */
export const EventIcon = ({ name, width = SMALL_ICON_WIDTH }: Pick<IconProps, 'name' | 'width'>) => (
  <SpokenLabel text={useGetEventName()(name)}>
    <Icon name={name} width={width} />
  </SpokenLabel>
);
