import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

export interface TournamentIcon {
  colorRef: ColorRef;
  /** Up to three letters, or an icon. */
  mark: { code: string } | { icon: IconName };
  /** A level that only the best reach. */
  isPro: boolean;
}

/** The levels of a competition, by the end of its logo's name. */
const LEVELS = {
  amateur: 'graphicPodiumThirdThird45',
  semi_pro: 'graphicPodiumSecondSecond45',
  pro: 'graphicPodiumFirstFirst45',
  limited: 'limited40',
  rare: 'rare45',
  rare_pro: 'rare45',
  super_rare: 'superRare45',
  unique: 'unique20',
  only: 'unique20',
  '': 'multi50',
} as const satisfies Record<string, ColorRef>;
type Level = keyof typeof LEVELS;

const DIVISIONS: Level[] = ['amateur', 'pro', 'semi_pro'];
const SCARCITIES: Level[] = ['limited', 'rare', 'super_rare', 'unique'];
const WITH_PRO: Level[] = [...SCARCITIES, 'rare_pro'];

const COMPETITIONS: [name: string, mark: TournamentIcon['mark'], levels: Level[]][] = [
  ['challenger_europe', { code: 'CH' }, WITH_PRO],
  ['champion_america', { code: 'AM' }, WITH_PRO],
  ['champion_asia', { code: 'AS' }, WITH_PRO],
  ['champion_europe', { code: 'EU' }, WITH_PRO],
  ['first_division_england', { code: 'ENG' }, DIVISIONS],
  ['first_division_france', { code: 'FRA' }, DIVISIONS],
  ['first_division_germany', { code: 'GER' }, DIVISIONS],
  ['first_division_italy', { code: 'ITA' }, DIVISIONS],
  ['first_division_spain', { code: 'ESP' }, DIVISIONS],
  ['first_division_us', { code: 'US' }, DIVISIONS],
  ['global_all_star', { icon: 'Star' }, WITH_PRO],
  ['global_cap_220', { code: '220' }, SCARCITIES],
  ['global_cap_240', { code: '240' }, SCARCITIES],
  ['global_cap_270', { code: '270' }, SCARCITIES],
  ['global_kickoff', { icon: 'SportsSoccer' }, SCARCITIES],
  ['global_specialist', { icon: 'Target' }, SCARCITIES],
  ['global_under_twenty_one', { code: 'U21' }, WITH_PRO],
  ['global_underdog', { icon: 'Luck' }, SCARCITIES],
  ['global_unique', { icon: 'Verified' }, ['only']],
  ['legend', { icon: 'MilitaryTech' }, ['', 'pro']],
  ['second_division_europe', { code: '2ND' }, SCARCITIES],
  ['special_global_cup', { icon: 'EmojiEvents' }, ['']],
  ['special_training_center', { icon: 'Jersey' }, ['']],
  ['special_weekly', { icon: 'DateRange' }, ['']],
  ['starter_rookie', { icon: 'ThumbUp' }, ['']],
];

/** The logos that the app draws itself, by the name of the file on the server. */
export const tournamentsIcons: ReadonlyMap<string, TournamentIcon> = new Map(
  COMPETITIONS.flatMap(([name, mark, levels]) =>
    levels.map((level) => [
      level ? `${name}_${level}` : name,
      { colorRef: LEVELS[level], mark, isPro: level === 'rare_pro' },
    ]),
  ),
);
