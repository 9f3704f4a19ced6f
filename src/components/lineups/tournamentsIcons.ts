import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

export interface TournamentIcon {
  colorRef: ColorRef;
  /** A code of up to three characters, or an icon. */
  mark: { code: string } | { icon: IconName };
  /** Whether the logo has a border, which marks the level "rare_pro". */
  isPro: boolean;
}

/** Background colors by level. Most logo file names end with the level. */
const LEVEL_COLOR_REFS = {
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
type Level = keyof typeof LEVEL_COLOR_REFS;

const DIVISION_LEVELS: Level[] = ['amateur', 'pro', 'semi_pro'];
const SCARCITY_LEVELS: Level[] = ['limited', 'rare', 'super_rare', 'unique'];
const SCARCITY_AND_PRO_LEVELS: Level[] = [...SCARCITY_LEVELS, 'rare_pro'];

const COMPETITION_LOGOS: [name: string, mark: TournamentIcon['mark'], levels: Level[]][] = [
  ['challenger_europe', { code: 'CH' }, SCARCITY_AND_PRO_LEVELS],
  ['champion_america', { code: 'AM' }, SCARCITY_AND_PRO_LEVELS],
  ['champion_asia', { code: 'AS' }, SCARCITY_AND_PRO_LEVELS],
  ['champion_europe', { code: 'EU' }, SCARCITY_AND_PRO_LEVELS],
  ['first_division_england', { code: 'ENG' }, DIVISION_LEVELS],
  ['first_division_france', { code: 'FRA' }, DIVISION_LEVELS],
  ['first_division_germany', { code: 'GER' }, DIVISION_LEVELS],
  ['first_division_italy', { code: 'ITA' }, DIVISION_LEVELS],
  ['first_division_spain', { code: 'ESP' }, DIVISION_LEVELS],
  ['first_division_us', { code: 'US' }, DIVISION_LEVELS],
  ['global_all_star', { icon: 'Star' }, SCARCITY_AND_PRO_LEVELS],
  ['global_cap_220', { code: '220' }, SCARCITY_LEVELS],
  ['global_cap_240', { code: '240' }, SCARCITY_LEVELS],
  ['global_cap_270', { code: '270' }, SCARCITY_LEVELS],
  ['global_kickoff', { icon: 'SportsSoccer' }, SCARCITY_LEVELS],
  ['global_specialist', { icon: 'Target' }, SCARCITY_LEVELS],
  ['global_under_twenty_one', { code: 'U21' }, SCARCITY_AND_PRO_LEVELS],
  ['global_underdog', { icon: 'Luck' }, SCARCITY_LEVELS],
  ['global_unique', { icon: 'Verified' }, ['only']],
  ['legend', { icon: 'MilitaryTech' }, ['', 'pro']],
  ['second_division_europe', { code: '2ND' }, SCARCITY_LEVELS],
  ['special_global_cup', { icon: 'EmojiEvents' }, ['']],
  ['special_training_center', { icon: 'Jersey' }, ['']],
  ['special_weekly', { icon: 'DateRange' }, ['']],
  ['starter_rookie', { icon: 'ThumbUp' }, ['']],
];

/** The app's built-in logos, by the name of the server's logo file without its extension. */
export const tournamentsIcons: ReadonlyMap<string, TournamentIcon> = new Map(
  COMPETITION_LOGOS.flatMap(([name, mark, levels]) =>
    levels.map((level) => [
      level ? `${name}_${level}` : name,
      { colorRef: LEVEL_COLOR_REFS[level], mark, isPro: level === 'rare_pro' },
    ]),
  ),
);
