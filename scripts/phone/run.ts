// Runs the app as phones get it, without a phone, and tells what goes wrong there: see `npm run phone` in CONTRIBUTING.md.
import { writeFileSync } from 'node:fs';
import { Sports } from '@/constants/sports';
import { TEST_NOW } from '@/testing/testNow';
import { startServer } from '../../server/server';
import { startPhone } from './startPhone';
import { inTab, visitorOf, type Place, type State } from './visitor';

const [system, builds = '', report = ''] = process.argv.slice(2);

const ROWS = 60;
const PAGES_OF_THE_WALK = 30;

const run = async () => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({ system: system === 'ios' ? system : 'android', builds, apiUrl: api.url });
  const { look, open, visitEveryRoute, navigation } = visitorOf(phone, console.log);
  let pages: Record<string, Place> = {};

  const startAsMarie = async () => {
    const { texts, faults } = await look('start');
    if (!phone.isSplashHidden()) faults.push('start: the splash screen stays');
    if (!texts.includes('Live gameweek')) faults.push(`start: Marie sees no gameweek, but ${texts.join(' | ')}`);
    return faults;
  };

  const scrollTheMarket = async () => {
    const { faults } = await open('MarketNavigator', inTab('MarketNavigator'));
    const { total } = phone.scriptTime;
    for (let row = 0; row <= ROWS; row += 3) {
      const { texts, faults: more } = await look(`row ${row}`, () => phone.scrollTo(row));
      faults.push(...more);
      if (row > 20 && !texts.length) faults.push(`row ${row}: nothing new shows`);
    }
    console.log(`a row of the market takes ${((phone.scriptTime.total - total) / ROWS).toFixed(1)} ms`);
    return faults;
  };

  /** Its plays come over a connection that phones make with another file of the library than browsers do. */
  const followBasketball = async () => {
    const game = { gameId: 'k01209247', sport: Sports.VexaloBasketball };
    return (await open('Game (basketball)', inTab('GameweekCenterNavigator', 'Game', game))).faults;
  };

  const openEveryRoute = async () => {
    const found = await visitEveryRoute();
    ({ pages } = found);
    return found.faults;
  };

  /** The routes that lead to what shows. */
  const path = (state?: State): string[] => {
    const route = state?.routes[state.index];
    return route ? [route.name, ...path(route.state)] : [];
  };
  /** An evening with the app: pages in a random order, which is always the same. */
  const walk = async () => {
    const all: string[] = [];
    const places = Object.entries(pages).filter(([, [route]]) => route === 'BottomTabNavigator');
    for (let step = 0, seed = 2; step < PAGES_OF_THE_WALK; step++) {
      seed = (seed * 1_103_515_245 + 12_345) % 2 ** 31;
      const [name, place] = places[Math.floor((seed / 2 ** 31) * places.length)]!;
      all.push(...(await open(name, place)).faults);
      if (!path(navigation().getRootState()).includes(name)) all.push(`${name}: it doesn't open again`);
    }
    return all;
  };

  const count = { passed: 0, failed: 0 };
  for (const [name, check] of Object.entries({
    startAsMarie,
    scrollTheMarket,
    followBasketball,
    openEveryRoute,
    walk,
  })) {
    const faults = await check();
    count[faults.length ? 'failed' : 'passed']++;
    console.log([`${faults.length ? 'FAILED' : 'ok'} ${name} (${system})`, ...faults, ''].join('\n'));
  }
  if (report) writeFileSync(report, JSON.stringify(count));
  return count.failed;
};

run().then(
  (failed) => process.exit(failed ? 1 : 0),
  (error) => {
    console.log(error);
    process.exit(1);
  },
);
