import { BasicError } from '@/constants/apiErrors';
import { Currencies } from '@/constants/currencies';
import { MAX_AGE_TO_FILTER_ON } from '@/constants/filters';
import type { FiltersPresetRecord, ScoreFilterRecord } from '@/records/market';
import { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import type { RequestContext, HandlerContext } from '../core/route';
import { MAIN_ACCOUNT_SLUG } from '../world/managers';

const toMinMaxFields = <Name extends string>(name: Name, body: Fields) => {
  const [min = 0, max = 0] = body.range(`${name}_range`);
  return { [`${name}_min`]: min, [`${name}_max`]: max } as Record<`${Name}_${'min' | 'max'}`, number>;
};
/** Converts a list of selected values into a flag for each possible value. */
const toFlags = <Name extends string>(flagValues: Record<Name, string>, selectedValues: string[]) =>
  Object.fromEntries(
    Object.entries<string>(flagValues).map(([name, value]) => [name, selectedValues.includes(value)]),
  ) as Record<Name, boolean>;
const joinValues = (values: string[]) => values.join(', ') || 'all';
/** Parses a score filter, which the app sends as JSON but expects as an object in the response. */
const parseScoreFilter = (text: string) => {
  try {
    return text ? (JSON.parse(text) as ScoreFilterRecord) : null;
  } catch {
    return refuse(BasicError.RequestBodyInvalid, `This score filter isn't valid JSON: ${text}`);
  }
};

/** Converts a preset from the format that the app sends to the one that it receives. */
const toPreset = (body: Fields): FiltersPresetRecord => {
  const [min_age = 0, max_age = MAX_AGE_TO_FILTER_ON] = body.range('age_range');
  const flagValues = ['vx5', 'vx15', 'vx40'].map((name) => [name, body.flag(name)] as const);
  return {
    name: body.text('name'),
    leagues: joinValues(body.list('leagues')),
    clubs: joinValues(body.list('clubs')),
    ...toFlags(
      { starter: 'starter', substitute: 'substitute', not_playing: 'not_playing' },
      body.list('player_status'),
    ),
    ...toFlags(
      { goalkeeper: 'Goalkeeper', defender: 'Defender', midfielder: 'Midfielder', forward: 'Forward' },
      body.list('positions'),
    ),
    ...toFlags(
      { limited: 'LIMITED', rare: 'RARE', super_rare: 'SUPER RARE', unique: 'UNIQUE' },
      body.list('scarcities'),
    ),
    min_age,
    max_age,
    avg: body.flag('avg'),
    ...toMinMaxFields('avg', body),
    bmp: body.flag('bmp'),
    ...toMinMaxFields('bmp', body),
    current_price: body.flag('current_price'),
    ...toMinMaxFields('current_price', body),
    currency: body.choice('currency', Currencies) ?? Currencies.eth,
    ...Object.fromEntries(flagValues),
    ...Object.fromEntries(
      flagValues.map(([name]) => [`${name}_filters`, parseScoreFilter(body.text(`${name}_filters`))]),
    ),
    u23: body.flag('u23'),
    under_avg: body.flag('under_avg'),
    under_bmp: body.flag('under_bmp'),
    watchlists: body.list('watchlists'),
  };
};

const INITIAL_FILTER_PRESETS: Record<string, object[]> = {
  [MAIN_ACCOUNT_SLUG]: [
    {
      name: 'Cheap keepers',
      positions: ['Goalkeeper'],
      scarcities: ['LIMITED'],
      current_price: true,
      current_price_range: [0, 0.02],
    },
    { name: 'Young and rare', age_range: [15, 22], scarcities: ['RARE', 'SUPER RARE'], player_status: 'starter' },
  ],
};

const getPresetsByName = ({ account, saved }: RequestContext) =>
  saved('filterPresets', () => {
    const initialPresets = INITIAL_FILTER_PRESETS[account.managerSlug ?? ''] ?? [];
    return new Map(
      initialPresets
        .map((fields) => toPreset(new Fields(fields)))
        .map((preset): [string, FiltersPresetRecord] => [preset.name, preset]),
    );
  });

export const listPresets = (context: RequestContext) => [...getPresetsByName(context).values()];

/** Saves a preset. An existing preset with the same name is replaced. */
export const savePreset = (context: HandlerContext) => {
  const preset = toPreset(context.body);
  if (!preset.name) refuse(BasicError.RequestBodyInvalid, '"name" is missing');
  getPresetsByName(context).set(preset.name, preset);
};
export const removePreset = (context: RequestContext, name: string) => {
  if (!getPresetsByName(context).delete(name)) refuse(BasicError.NotFound, `There is no preset "${name}"`);
};
