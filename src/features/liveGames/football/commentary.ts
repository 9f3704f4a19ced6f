import { FootballLiveCommentaryType as Type } from '@/constants/liveEvents';
import { isTextKey, type TextKey } from '@/i18n/translate';
import type { IconName } from '@/theme/icons/iconNames';

const ICONS_BY_COMMENTARY_TYPE: Partial<Record<string, IconName[]>> = {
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
/** Returns the icons for a commentary type. Goals that involve a second player also get the assist icon. */
export const getCommentaryIcons = (type: string, player2Exists = false): IconName[] => {
  const icons = ICONS_BY_COMMENTARY_TYPE[type] ?? [];
  return icons[0] === 'Goal' && player2Exists ? ['Goal', 'Assist'] : icons;
};

/** Maps the names of commentary types to those in translation keys, where the two differ. */
const COMMENTARY_TRANSLATION_NAMES: Partial<Record<string, string>> = {
  Fulltime: 'FullTime',
  Halftime: 'HalfTime',
  HalftimeSummary: 'HalfTimeSummary',
  KickOf: 'KickOff',
  PenaltySoGoal: 'PenaltyGoal',
  PenaltySoMiss: 'PenaltyMiss',
};
/** Returns the translation key of a commentary type's title, or `undefined` if the app doesn't know the type. */
export const getCommentaryTitleKey = (type: string): TextKey | undefined => {
  const [typeName = ''] = Object.entries(Type).find(([, value]) => value === type) ?? [];
  const titleKey = `gameDetails.footballCommentaries.${COMMENTARY_TRANSLATION_NAMES[typeName] ?? typeName}`;
  return isTextKey(titleKey) ? titleKey : undefined;
};
