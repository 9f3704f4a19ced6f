// `npm run gaps`: opens every page as phones get it while answers lack parts, until each part was missing once, and tells
// which of them costs more than its place: an error, a text with a hole, a page that shows nothing. `npm run gaps -- vl_baseball`
// keeps to one sport.
import { execSync } from 'node:child_process';
import { startServer } from '../server/server';
import { sportOf, SPORTS } from '../server/world/gameweeks';
import { Sports } from '../src/constants/sports';
import { TEST_NOW } from '../src/testing/testNow';
import { EXPECTED_ERRORS, placeOf, visitParts } from './parts';
import { FOR_PHONES } from './phone/forPhones.mjs';
import { startPhone } from './phone/startPhone';
import { SHOWS_NOTHING, visitorOf, type Place } from './phone/visitor';

const BUILDS = 'node_modules/.cache/gaps';
/** How many parts one answer lacks at a time. */
const MOST = 8;
/** Without them nobody is signed in, or there is no gameweek. */
const NEEDED = /profile\.user(\.(Email|TermsAccepted))?$|gw\/all\.gameweeks(\.\*\.(Id|GwNumber|StartDate|EndDate))?$/;

/** Sheets about a league that other pages load. */
const OF_OTHERS = /LongTermLeague(Menu)?Modal: it shows nothing/;

type Gaps = Map<string, 'null' | 'absent'>;
type Pages = [name: string, place: Place][];
type Choose = (places: string[]) => Gaps;
const NOTHING: Choose = () => new Map();

const spoilWith = (choose: Choose) => (url: string, text: string) => {
  if (!/^[[{]/.test(text)) return text;
  const record: unknown = JSON.parse(text);
  const address = placeOf(new URL(url).pathname);
  const places = new Set<string>();
  visitParts(record, address, (place) => places.add(place));
  const gaps = choose([...places]);
  visitParts(record, address, (place, fields, name) => {
    const gap = gaps.get(place);
    if (gap === 'null') fields[name] = null;
    if (gap === 'absent') delete fields[name];
  });
  return JSON.stringify(record);
};

/** Lets somebody look around on a new phone, whose answers lack what is chosen. */
const withPhone = async <Result>(choose: Choose, run: (visitor: ReturnType<typeof visitorOf>) => Promise<Result>) => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({ system: 'android', builds: BUILDS, apiUrl: api.url, change: spoilWith(choose) });
  const result = await run(visitorOf(phone));
  process.off('unhandledRejection', phone.tell);
  await api.close();
  return result;
};

interface Fault {
  page: string;
  text: string;
}
/** Opens pages, and gives what is wrong with them by its first line. */
const faultsOf = (sport: Sports, pages: Pages, choose: Choose) =>
  withPhone(choose, async ({ look, visit, chooseLeague, chooseSport }) => {
    const faults = new Map<string, Fault>();
    const note = (page: string, found: string[]) => {
      for (const text of found)
        if (!EXPECTED_ERRORS.test(text) && !OF_OTHERS.test(text)) faults.set(text.split('\n')[0]!, { page, text });
    };
    note('', (await look('start')).faults);
    chooseLeague();
    if (sport !== Sports.VexaloFootball) await chooseSport(sport);
    for (const [name, place] of pages) note(name, await visit(name, place));
    return faults;
  });

const BY_ITSELF = 'though nothing is missing';
/** Of all that was missing, what alone brings a fault. */
const causeOf = async (brings: (gaps: Gaps) => Promise<boolean>, gaps: Gaps) => {
  if (await brings(new Map())) return BY_ITSELF;
  if (!(await brings(gaps))) return 'only after other pages';
  let left = [...gaps];
  while (left.length > 1) {
    const halves = [left.slice(0, left.length / 2), left.slice(left.length / 2)];
    const isFirst = await brings(new Map(halves[0]));
    if (!isFirst && !(await brings(new Map(halves[1])))) break;
    left = halves[isFirst ? 0 : 1]!;
  }
  return left.map(([place, gap]) => `${place} is ${gap}`).join(', and ');
};

const missed = new Set<string>();
/** Faults by their first lines. */
const known = new Set<string>();
let found = 0;

/** One round through the pages. False once every part was missing. */
const look = async (sport: Sports, pages: Pages) => {
  const gaps: Gaps = new Map();
  const faults = await faultsOf(sport, pages, (places) => {
    const chosen: string[] = [];
    for (const place of places) {
      if (chosen.length === MOST) break;
      if (missed.has(place) || NEEDED.test(place) || chosen.some((one) => place.startsWith(`${one}.`))) continue;
      chosen.push(place);
      missed.add(place);
      gaps.set(place, missed.size % 2 ? 'null' : 'absent');
    }
    return new Map(chosen.map((place) => [place, gaps.get(place)!]));
  });
  console.log(`${sport}: ${missed.size} parts were missing once`);
  for (const [kind, { page, text }] of faults) {
    if (known.has(kind)) continue;
    known.add(kind);
    const itself = pages.filter(([name]) => name === page);
    const cause = await causeOf(async (some) => (await faultsOf(sport, itself, () => some)).has(kind), gaps);
    // Alone, some pages lack what others load.
    if (cause === BY_ITSELF && kind.endsWith(SHOWS_NOTHING)) continue;
    found++;
    console.log(`\n● ${text.split('\n').slice(0, 8).join('\n')}\n  ${cause}`);
  }
  return gaps.size > 0;
};

const main = async () => {
  const [only] = process.argv.slice(2);
  const sports = only ? [sportOf(only)] : SPORTS;
  execSync(`npx expo export -p android --no-bytecode --no-minify --output-dir ${BUILDS}`, {
    env: { ...process.env, ...FOR_PHONES, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const { pages } = await withPhone(NOTHING, async (visitor) => {
    await visitor.look('start');
    return visitor.visitEveryRoute();
  });
  for (const sport of sports) {
    while (await look(sport, Object.entries(pages)));
  }
  process.exit(found ? 1 : 0);
};
void main();
