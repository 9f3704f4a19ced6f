// `npm run gaps` opens every page of the Android build while fields are missing from the responses, until each field
// has been missing once. It reports the fields whose absence causes an error, a text such as "undefined" or an empty
// page.
// `npm run gaps -- vl_baseball` tests only one sport.
import { execSync } from 'node:child_process';
import { startServer } from '../server/server';
import { parseSport, SPORTS } from '../server/world/gameweeks';
import { Sports } from '../src/constants/sports';
import { TEST_NOW } from '../src/testing/testNow';
import { EXPECTED_ERRORS, toPathPattern, visitParts } from './parts';
import { PHONE_BUILD_ENV } from './phone/phoneBuildEnv.mjs';
import { startPhone } from './phone/startPhone';
import { EMPTY_PAGE_FAULT, createVisitor, type NavigationTarget } from './phone/visitor';

const BUILD_FOLDER = 'node_modules/.cache/gaps';
/** Maximum number of fields to remove from one response at a time. */
const MAX_MISSING_FIELDS = 8;
/** Fields that are never removed, because without them there is no signed-in user or no gameweek. */
const REQUIRED_FIELDS =
  /profile\.user(\.(Email|TermsAccepted))?$|gw\/all\.gameweeks(\.\*\.(Id|GwNumber|StartDate|EndDate))?$/;

/** Matches faults of bottom sheets that are empty when opened directly, because other pages load their league. */
const EXPECTED_EMPTY_PAGES = /LongTermLeague(Menu)?Modal: the page is empty/;

type MissingFields = Map<string, 'null' | 'missing'>;
type Pages = [name: string, place: NavigationTarget][];
type ChooseMissingFields = (paths: string[]) => MissingFields;
const chooseNoFields: ChooseMissingFields = () => new Map();

const createFieldRemover = (chooseFields: ChooseMissingFields) => (url: string, text: string) => {
  if (!/^[[{]/.test(text)) return text;
  const data: unknown = JSON.parse(text);
  const pathPattern = toPathPattern(new URL(url).pathname);
  const paths = new Set<string>();
  visitParts(data, pathPattern, (path) => paths.add(path));
  const missingFields = chooseFields([...paths]);
  visitParts(data, pathPattern, (path, fields, name) => {
    const state = missingFields.get(path);
    if (state === 'null') fields[name] = null;
    if (state === 'missing') delete fields[name];
  });
  return JSON.stringify(data);
};

/** Starts the app on a new simulated phone, removes the chosen fields from all responses, and calls `run`. */
const runOnPhone = async <Result>(
  chooseFields: ChooseMissingFields,
  run: (visitor: ReturnType<typeof createVisitor>) => Promise<Result>,
) => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({
    system: 'android',
    buildFolder: BUILD_FOLDER,
    apiUrl: api.url,
    change: createFieldRemover(chooseFields),
  });
  const result = await run(createVisitor(phone));
  process.off('unhandledRejection', phone.recordError);
  await api.close();
  return result;
};

interface Fault {
  page: string;
  text: string;
}
/** Opens the pages and returns their faults, keyed by the first line of each fault. */
const findFaults = (sport: Sports, pages: Pages, chooseFields: ChooseMissingFields) =>
  runOnPhone(chooseFields, async ({ look, visit, chooseLeague, chooseSport }) => {
    const faults = new Map<string, Fault>();
    const addFaults = (page: string, faultsFound: string[]) => {
      for (const text of faultsFound)
        if (!EXPECTED_ERRORS.test(text) && !EXPECTED_EMPTY_PAGES.test(text))
          faults.set(text.split('\n')[0]!, { page, text });
    };
    addFaults('', (await look('start')).faults);
    chooseLeague();
    if (sport !== Sports.VexaloFootball) await chooseSport(sport);
    for (const [name, path] of pages) addFaults(name, await visit(name, path));
    return faults;
  });

const NOT_CAUSED_BY_FIELDS = 'Also happens with complete responses';
/** Returns a description of the missing fields that cause a fault. Each step halves the number of suspects. */
const findCause = async (
  causesFault: (missingFields: MissingFields) => Promise<boolean>,
  missingFields: MissingFields,
) => {
  if (await causesFault(new Map())) return NOT_CAUSED_BY_FIELDS;
  if (!(await causesFault(missingFields))) return 'Only happens after other pages were opened';
  let suspects = [...missingFields];
  while (suspects.length > 1) {
    const halves = [suspects.slice(0, suspects.length / 2), suspects.slice(suspects.length / 2)];
    const isFirst = await causesFault(new Map(halves[0]));
    if (!isFirst && !(await causesFault(new Map(halves[1])))) break;
    suspects = halves[isFirst ? 0 : 1]!;
  }
  return `Happens when ${suspects.map(([path, state]) => `${path} is ${state}`).join(', and ')}`;
};

const testedPaths = new Set<string>();
/** First lines of the faults that were already reported. */
const reportedFaults = new Set<string>();
let faultsFound = 0;

/**
 * Opens all pages once while fields are missing that haven't been missing before. Returns `false` if no such fields are
 * left.
 */
const testPages = async (sport: Sports, pages: Pages) => {
  const missingFields: MissingFields = new Map();
  const faults = await findFaults(sport, pages, (paths) => {
    const chosenPaths: string[] = [];
    for (const path of paths) {
      if (chosenPaths.length === MAX_MISSING_FIELDS) break;
      if (
        testedPaths.has(path) ||
        REQUIRED_FIELDS.test(path) ||
        chosenPaths.some((parentPath) => path.startsWith(`${parentPath}.`))
      )
        continue;
      chosenPaths.push(path);
      testedPaths.add(path);
      missingFields.set(path, testedPaths.size % 2 ? 'null' : 'missing');
    }
    return new Map(chosenPaths.map((path) => [path, missingFields.get(path)!]));
  });
  console.log(`${sport}: ${testedPaths.size} fields tested so far`);
  for (const [firstLine, { page, text }] of faults) {
    if (reportedFaults.has(firstLine)) continue;
    reportedFaults.add(firstLine);
    const affectedPages = pages.filter(([name]) => name === page);
    const cause = await findCause(
      async (subset) => (await findFaults(sport, affectedPages, () => subset)).has(firstLine),
      missingFields,
    );
    // Ignores pages that are only empty when opened alone, because other pages load their data.
    if (cause === NOT_CAUSED_BY_FIELDS && firstLine.endsWith(EMPTY_PAGE_FAULT)) continue;
    faultsFound++;
    console.log(`\n● ${text.split('\n').slice(0, 8).join('\n')}\n  ${cause}`);
  }
  return missingFields.size > 0;
};

const main = async () => {
  const [sportName] = process.argv.slice(2);
  const sports = sportName ? [parseSport(sportName)] : SPORTS;
  console.log('Building the app…');
  execSync(`npx expo export -p android --no-bytecode --no-minify --output-dir ${BUILD_FOLDER}`, {
    env: {
      ...process.env,
      ...PHONE_BUILD_ENV,
      CI: '1',
      EXPO_OFFLINE: '1',
      EXPO_NO_DOTENV: '1',
      EXPO_NO_TELEMETRY: '1',
    },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const { pages } = await runOnPhone(chooseNoFields, async (visitor) => {
    await visitor.look('start');
    return visitor.visitEveryRoute();
  });
  for (const sport of sports) {
    while (await testPages(sport, Object.entries(pages)));
  }
  console.log(`${faultsFound} problems found`);
  process.exit(faultsFound ? 1 : 0);
};
void main();
