// `npm run gaps`: opens every page of the app as phones get it while answers lack parts, until each part was missing once,
// and tells which of them costs more than its place: an error, a text with a hole, a page that shows nothing.
import { execSync } from 'node:child_process';
import { startServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';
import { EXPECTED_ERRORS, placeOf, visitParts } from './parts';
import { FOR_PHONES } from './phone/forPhones.mjs';
import { startPhone } from './phone/startPhone';
import { visitorOf, type Place } from './phone/visitor';

const BUILDS = 'node_modules/.cache/gaps';
/** Of one answer, at the same time. */
const MOST = 8;
/** Without them nobody is signed in, or there is no gameweek. */
const NEEDED = /profile\.user(\.TermsAccepted)?$|gw\/all\.gameweeks(\.\*\.(Id|GwNumber|StartDate|EndDate))?$/;

type Gaps = Map<string, 'null' | 'absent'>;
type Choose = (places: string[]) => Gaps;

/** Whatever an answer has at these places is gone. */
const spoilWith = (choose: Choose) => (url: string, text: string) => {
  if (!text.startsWith('{') && !text.startsWith('[')) return text;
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

/** Opens pages on a new phone, and gives their faults by page. */
const visitAll = async (pages: [name: string, place: Place][], choose: Choose) => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({
    system: 'android',
    builds: BUILDS,
    apiUrl: api.url,
    change: spoilWith(choose),
  });
  const { look, visit, chooseLeague } = visitorOf(phone);
  const faults = new Map<string, string>();
  const note = (page: string, found: string[]) => {
    for (const fault of found) if (!EXPECTED_ERRORS.test(fault)) faults.set(fault, page);
  };
  note('', (await look('start')).faults);
  chooseLeague();
  for (const [name, place] of pages) note(name, await visit(name, place));
  process.off('unhandledRejection', phone.tell);
  await api.close();
  return faults;
};

const learnPages = async () => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({ system: 'android', builds: BUILDS, apiUrl: api.url });
  const { look, visitEveryRoute } = visitorOf(phone);
  await look('start');
  const { pages } = await visitEveryRoute();
  process.off('unhandledRejection', phone.tell);
  await api.close();
  return pages;
};

/** Of all that was missing, what alone brings a fault. */
const findCause = async (page: [name: string, place: Place][], fault: string, gaps: Gaps) => {
  const brings = async (some: Gaps) => (await visitAll(page, () => some)).has(fault);
  let left = [...gaps];
  if (!(await brings(gaps))) return 'only after other pages';
  while (left.length > 1) {
    const half = left.slice(0, left.length / 2);
    const other = left.slice(left.length / 2);
    if (await brings(new Map(half))) left = half;
    else if (await brings(new Map(other))) left = other;
    else break;
  }
  return left.map(([place, gap]) => `${place} is ${gap}`).join(', and ');
};

const main = async () => {
  execSync(`npx expo export -p android --no-bytecode --no-minify --output-dir ${BUILDS}`, {
    env: { ...process.env, ...FOR_PHONES, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const pages = Object.entries(await learnPages());
  const missed = new Set<string>();
  const told = new Set<string>();
  for (;;) {
    const gaps: Gaps = new Map();
    const faults = await visitAll(pages, (places) => {
      const chosen: Gaps = new Map();
      for (const place of places.filter((one) => !missed.has(one) && !NEEDED.test(one))) {
        if (chosen.size === MOST) break;
        if ([...chosen.keys()].some((one) => place.startsWith(`${one}.`))) continue;
        chosen.set(place, missed.size % 2 ? 'null' : 'absent');
        missed.add(place);
      }
      for (const [place, gap] of chosen) gaps.set(place, gap);
      return chosen;
    });
    if (!gaps.size) break;
    console.log(`${missed.size} parts were missing once`);
    for (const [fault, name] of faults) {
      const kind = fault.split('\n')[0]!;
      if (told.has(kind)) continue;
      told.add(kind);
      const cause = await findCause(
        pages.filter(([one]) => one === name),
        fault,
        gaps,
      );
      console.log(`\n● ${fault.split('\n').slice(0, 8).join('\n')}\n  ${cause}`);
    }
  }
  process.exit(told.size ? 1 : 0);
};
void main();
