import { FootballLiveCommentaryType as Type } from '@/constants/liveEvents';
import { hasText, type TextKey } from '@/i18n/translate';
import type { IconName } from '@/theme/icons/iconNames';

const ICONS_BY_TYPE: Partial<Record<string, IconName[]>> = {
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
/** Returns the icons for a type of commentary. Goals that involve a second player also get the assist icon. */
export const getCommentaryIcons = (type: string, player2Exists = false): IconName[] => {
  const icons = ICONS_BY_TYPE[type] ?? [];
  return icons[0] === 'Goal' && player2Exists ? ['Goal', 'Assist'] : icons;
};

/** Names used in translation keys, where they differ from the name of the type. */
const KEY_NAMES: Partial<Record<string, string>> = {
  Fulltime: 'FullTime',
  Halftime: 'HalfTime',
  HalftimeSummary: 'HalfTimeSummary',
  KickOf: 'KickOff',
  PenaltySoGoal: 'PenaltyGoal',
  PenaltySoMiss: 'PenaltyMiss',
};
/**
 * Returns the translation key of the title for a type of commentary, or `undefined` if the app doesn't know the type.
 */
export const getCommentaryTitleKey = (type: string): TextKey | undefined => {
  const [typeName = ''] = Object.entries(Type).find(([, value]) => value === type) ?? [];
  const titleKey = `gameDetails.footballCommentaries.${KEY_NAMES[typeName] ?? typeName}`;
  return hasText(titleKey) ? titleKey : undefined;
};
