import { BasicError } from '@/constants/apiErrors';
import { Currencies } from '@/constants/currencies';
import { MAX_AGE_TO_FILTER_ON } from '@/constants/filters';
import type { FiltersPresetRecord, ScoreFilterRecord } from '@/records/market';
import { Fields } from '../core/fields';
import { refuse } from '../core/refusal';
import type { Asker, Call } from '../core/route';
import { MAIN } from '../world/managers';

const bounds = <Name extends string>(name: Name, body: Fields) => {
  const [from = 0, to = 0] = body.range(`${name}_range`);
  return { [`${name}_min`]: from, [`${name}_max`]: to } as Record<`${Name}_${'min' | 'max'}`, number>;
};
/** One flag for each choice that a list can hold. */
const flags = <Name extends string>(names: Record<Name, string>, chosen: string[]) =>
  Object.fromEntries(Object.entries<string>(names).map(([name, value]) => [name, chosen.includes(value)])) as Record<
    Name,
    boolean
  >;
const joined = (list: string[]) => list.join(', ') || 'all';
/** They come as text, and go back as records. */
const scoreFilter = (text: string) => {
  try {
    return text ? (JSON.parse(text) as ScoreFilterRecord) : null;
  } catch {
    return refuse(BasicError.RequestBodyInvalid, 'A score filter cannot be read');
  }
};

/** Saved filters are sent in one form and listed in another. */
const presetOf = (body: Fields): FiltersPresetRecord => {
  const [min_age = 0, max_age = MAX_AGE_TO_FILTER_ON] = body.range('age_range');
  const names = ['vx5', 'vx15', 'vx40'].map((name) => [name, body.flag(name)] as const);
  return {
    name: body.text('name'),
    leagues: joined(body.list('leagues')),
    clubs: joined(body.list('clubs')),
    ...flags({ starter: 'starter', substitute: 'substitute', not_playing: 'not_playing' }, body.list('player_status')),
    ...flags(
      { goalkeeper: 'Goalkeeper', defender: 'Defender', midfielder: 'Midfielder', forward: 'Forward' },
      body.list('positions'),
    ),
    ...flags({ limited: 'LIMITED', rare: 'RARE', super_rare: 'SUPER RARE', unique: 'UNIQUE' }, body.list('scarcities')),
    min_age,
    max_age,
    avg: body.flag('avg'),
    ...bounds('avg', body),
    bmp: body.flag('bmp'),
    ...bounds('bmp', body),
    current_price: body.flag('current_price'),
    ...bounds('current_price', body),
    currency: body.choice('currency', Currencies) ?? Currencies.eth,
    ...Object.fromEntries(names),
    ...Object.fromEntries(names.map(([name]) => [`${name}_filters`, scoreFilter(body.text(`${name}_filters`))])),
    u23: body.flag('u23'),
    under_avg: body.flag('under_avg'),
    under_bmp: body.flag('under_bmp'),
    watchlists: body.list('watchlists'),
  };
};

const FIRST: Record<string, object[]> = {
  [MAIN]: [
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

const presetsOf = ({ account, saved }: Asker) =>
  saved('filterPresets', () => {
    const first = FIRST[account.managerSlug ?? ''] ?? [];
    return new Map(
      first
        .map((fields) => presetOf(new Fields(fields)))
        .map((preset): [string, FiltersPresetRecord] => [preset.name, preset]),
    );
  });

export const filterPresets = (call: Asker) => [...presetsOf(call).values()];

/** One of the same name gives way. */
export const savePreset = (call: Call) => {
  const preset = presetOf(call.body);
  if (!preset.name) refuse(BasicError.RequestBodyInvalid, '"name" is missing');
  presetsOf(call).set(preset.name, preset);
};
export const removePreset = (call: Asker, name: string) => {
  if (!presetsOf(call).delete(name)) refuse(BasicError.NotFound, `There is no preset "${name}"`);
};
