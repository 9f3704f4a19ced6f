import { FootballLiveCommentaryType as Type } from '@/constants/liveEvents';
import { hasText, type TextKey } from '@/i18n/translate';
import type { IconName } from '@/theme/icons/iconNames';

const ICONS: Partial<Record<string, IconName[]>> = {
  [Type.Goal]: ['Goal'],
  [Type.PenaltyGoal]: ['Goal'],
  [Type.OwnGoal]: ['OwnGoal'],
  [Type.YellowCard]: ['YellowCard'],
  [Type.SecondYellowCard]: ['DoubleYellowCard'],
  [Type.RedCard]: ['RedCard'],
  [Type.PenaltySaved]: ['PenaltySave'],
  [Type.PenaltyLost]: ['PenaltyFault'],
  [Type.PenaltyWon]: ['PenaltyWon'],
  [Type.ContentiousRefereeDecisions]: ['VAR'],
  [Type.Substitution]: ['SubOff', 'SubIn'],
  [Type.End14]: ['FullTime'],
  [Type.End1]: ['HalfTime'],
  [Type.KickOf]: ['KickOff'],
  [Type.SecondHalf]: ['KickOff'],
  [Type.Start]: ['KickOff'],
  [Type.End11]: ['ExtraTime'],
};
/** A goal with a second player was set up by him. */
export const getCommentaryIcons = (type: string, player2Exists = false): IconName[] => {
  const icons = ICONS[type] ?? [];
  return icons[0] === 'Goal' && player2Exists ? ['Goal', 'Assist'] : icons;
};

/** Types whose text has another name. */
const NAMES: Partial<Record<string, string>> = {
  Fulltime: 'FullTime',
  Halftime: 'HalfTime',
  HalftimeSummary: 'HalfTimeSummary',
  KickOf: 'KickOff',
  PenaltySoGoal: 'PenaltyGoal',
  PenaltySoMiss: 'PenaltyMiss',
};
/** The title of a commentary; a type that the app doesn't know has none. */
export const getCommentaryTitleKey = (type: string): TextKey | undefined => {
  const [name = ''] = Object.entries(Type).find(([, value]) => value === type) ?? [];
  const key = `gameDetails.footballCommentaries.${NAMES[name] ?? name}`;
  return hasText(key) ? key : undefined;
};
