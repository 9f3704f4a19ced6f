// Runs a native bundle in Node and reports its errors. See `npm run phone` in CONTRIBUTING.md.
import { writeFileSync } from 'node:fs';
import { Sports } from '@/constants/sports';
import { TEST_NOW } from '@/testing/testNow';
import { startServer } from '../../server/server';
import { startPhone } from './startPhone';
import { createTabTarget, createVisitor, type NavigationTarget, type NavigationState } from './visitor';

const [system, buildFolder = '', reportFile = ''] = process.argv.slice(2);

const ROW_COUNT = 60;
const RANDOM_PAGE_COUNT = 30;

const run = async () => {
  const api = await startServer({ now: TEST_NOW });
  const phone = await startPhone({ system: system === 'ios' ? system : 'android', buildFolder, apiUrl: api.url });
  const { look, open, visitEveryRoute, navigation } = createVisitor(phone, console.log);
  let pages: Record<string, NavigationTarget> = {};

  const startAsMarie = async () => {
    const { texts, faults } = await look('start');
    if (!phone.isSplashScreenHidden()) faults.push('start: the splash screen is still visible');
    if (!texts.includes('Live gameweek'))
      faults.push(`start: "Live gameweek" is missing. The screen shows: ${texts.join(' | ')}`);
    return faults;
  };

  const scrollTheMarket = async () => {
    const { faults } = await open('MarketNavigator', createTabTarget('MarketNavigator'));
    const { total } = phone.scriptTime;
    for (let row = 0; row <= ROW_COUNT; row += 3) {
      const { texts, faults: rowFaults } = await look(`row ${row}`, () => phone.scrollTo(row));
      faults.push(...rowFaults);
      if (row > 20 && !texts.length) faults.push(`row ${row}: no new rows appear`);
    }
    console.log(`Time per row of the market: ${((phone.scriptTime.total - total) / ROW_COUNT).toFixed(1)} ms`);
    return faults;
  };

  /** Tests the connection for live plays, because its library has a separate file for native apps. */
  const followBasketball = async () => {
    const game = { gameId: 'k01209247', sport: Sports.VexaloBasketball };
    return (await open('Game (basketball)', createTabTarget('GameweekCenterNavigator', 'Game', game))).faults;
  };

  const openEveryRoute = async () => {
    const result = await visitEveryRoute();
    ({ pages } = result);
    return result.faults;
  };

  /** Returns the names of the nested routes that are open. */
  const getOpenRoutes = (state?: NavigationState): string[] => {
    const route = state?.routes[state.index];
    return route ? [route.name, ...getOpenRoutes(route.state)] : [];
  };
  /** Opens random pages. They are the same in each run, because the seed is fixed. */
  const openRandomPages = async () => {
    const faults: string[] = [];
    const targets = Object.entries(pages).filter(([, [route]]) => route === 'BottomTabNavigator');
    for (let step = 0, seed = 2; step < RANDOM_PAGE_COUNT; step++) {
      seed = (seed * 1_103_515_245 + 12_345) % 2 ** 31;
      const [name, target] = targets[Math.floor((seed / 2 ** 31) * targets.length)]!;
      faults.push(...(await open(name, target)).faults);
      if (!getOpenRoutes(navigation().getRootState()).includes(name))
        faults.push(`${name}: the page doesn't open again`);
    }
    return faults;
  };

  const totals = { passed: 0, failed: 0 };
  for (const [name, check] of Object.entries({
    startAsMarie,
    scrollTheMarket,
    followBasketball,
    openEveryRoute,
    openRandomPages,
  })) {
    const faults = await check();
    totals[faults.length ? 'failed' : 'passed']++;
    console.log([`${faults.length ? 'FAILED' : 'ok'} ${name} (${system})`, ...faults, ''].join('\n'));
  }
  if (reportFile) writeFileSync(reportFile, JSON.stringify(totals));
  return totals.failed;
};

run().then(
  (failed) => process.exit(failed ? 1 : 0),
  (error) => {
    console.log(error);
    process.exit(1);
  },
);
