// `npm run bench`: how much work the app makes of its start, its pages, presses and long lists, beside an empty app that
// runs in turn with it, in a browser and as phones get it. A busy machine changes little: only the app's own work counts.
// `npm run bench -- auctions` measures the presses and lists alone that have "auctions" in their names.
import { execSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { longLists } from '../e2e/longLists';
import { presses, type Press } from '../e2e/presses';
import { startAs } from '../e2e/startAs';
import { startServer } from '../server/server';
import { browser } from './browser.mjs';
import { measured } from './measured';
import { FOR_PHONES } from './phone/forPhones.mjs';
import { timesOf, type PhoneTimes } from './phone/times';

const RUNS = 7;
const FRAMES = 40;
/** Times what was measured before. */
const TOLERANCE = 1.3;

const BUILDS = 'node_modules/.cache/bench';
const APP = `${BUILDS}/app`;
const EMPTY_APP = `${BUILDS}/empty`;
const PHONE_APP = `${BUILDS}/phoneApp`;
const EMPTY_PHONE_APP = `${BUILDS}/emptyPhoneApp`;
/** What could not be measured leaves a picture and its requests here. */
const KEPT = 'dist/notMeasured';

const plainPress: Press = {
  open: (page) => page.getByText('Open').waitFor(),
  button: (page) => page.getByText('Open'),
  brings: 'Row 1',
  back: (page) => page.getByRole('link', { name: /back/ }).click(),
};
const openPlainRows = async (page: Page) => {
  await page.getByText('Open').click();
  await page.getByText('Row 1').first().waitFor();
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

/** Prints the work beside the empty app's, each time right before it, and whether it has grown. */
const judge = (name: string, works: number[], floors: number[]) => {
  const ratio = median(works.map((work, run) => work / floors[run]!));
  const goal = (measured[name] ?? NaN) * TOLERANCE;
  const verdict = ratio > goal ? 'TOO SLOW' : ratio <= goal ? 'good' : 'NEW, write it into scripts/measured.ts';
  const times = `${median(works).toFixed(1)} ms, ${ratio.toFixed(1)} times the empty app's work`;
  console.log(`${name}: ${times}: ${verdict} (goal: ${goal.toFixed(1)})`);
};

const build = () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  const expo = (command: string, values = {}) =>
    execSync(`npx expo ${command}`, { env: { ...env, ...values }, stdio: ['ignore', 'ignore', 'inherit'] });
  const empty = 'export:embed --dev false --entry-file scripts/EmptyApp.tsx';
  const emptyPhoneCode = `${EMPTY_PHONE_APP}/_expo/static/js/android`;
  rmSync(BUILDS, { recursive: true, force: true });
  for (const folder of [EMPTY_APP, emptyPhoneCode]) mkdirSync(folder, { recursive: true });
  expo(`export -p web --output-dir ${APP}`);
  expo(`export -p android --no-bytecode --no-minify --output-dir ${PHONE_APP}`, FOR_PHONES);
  expo(`${empty} --platform web --bundle-output ${EMPTY_APP}/app.js`);
  expo(`${empty} --platform android --minify false --bundle-output ${emptyPhoneCode}/app.js`, FOR_PHONES);
  const html = readFileSync(`${APP}/index.html`, 'utf8');
  writeFileSync(`${EMPTY_APP}/index.html`, html.replace(/src="[^"]+\.js"/, 'src="/app.js"'));
};

const sizeOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => statSync(join(folder, file)))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);

/** How long the page itself has worked, in milliseconds. */
const workOf = async (devTools: CDPSession) => {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? NaN);
};

/** A phone that has never seen the app, with Marie signed in. */
const openPhone = async (chrome: Browser, url: string) => {
  const phone = await chrome.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    reducedMotion: 'reduce',
  });
  const page = await phone.newPage();
  await startAs(page, url, 'marie');
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(url);
  return { page, devTools };
};
type Phone = Awaited<ReturnType<typeof openPhone>>;

/** Whether the text, or something of that name, is in view. */
const isInView = (text: string) => {
  const path = `//*[text()="${text}" or @aria-label="${text}"]`;
  const found = document.evaluate(path, document.body, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
  return Array.from({ length: found.snapshotLength }, (_, place) => found.snapshotItem(place) as Element).some(
    (element) => {
      const { height, top } = element.getBoundingClientRect();
      return height > 0 && top < innerHeight && element.checkVisibility();
    },
  );
};

/** Keeps what the app and the empty one show, and their last requests with the answers' status. */
const keep = async (chrome: Browser, name: string) => {
  mkdirSync(KEPT, { recursive: true });
  const pages = chrome.contexts().flatMap((phone) => phone.pages());
  for (const [place, page] of pages.entries()) {
    const file = `${KEPT}/${name}${place ? ', empty app' : ''}`;
    const requests = (await page.requests()).map(
      (request) => `${request.existingResponse()?.status() ?? 'no answer'} ${request.method()} ${request.url()}`,
    );
    writeFileSync(`${file}.txt`, requests.join('\n'));
    await page.screenshot({ path: `${file}.png` });
  }
};

/** Waits until the page shows the text and rests. */
const complete = async ({ page, devTools }: Phone, text: string) => {
  const latest = Date.now() + 60_000;
  for (let before = NaN; Date.now() < latest;) {
    const work = await workOf(devTools);
    if (work - before < 10 && (await page.evaluate(isInView, text))) return;
    before = await workOf(devTools);
    await page.waitForTimeout(400);
  }
  throw new Error(`It doesn't come to rest with "${text}"`);
};

const start = async (chrome: Browser, url: string, brings: string) => {
  const phone = await openPhone(chrome, url);
  await complete(phone, brings);
  const work = await workOf(phone.devTools);
  const bytes = await phone.page.evaluate(() =>
    ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type) as PerformanceResourceTiming[])
      .reduce((sum, file) => sum + file.encodedBodySize, 0),
  );
  await phone.page.context().close();
  return { work, bytes };
};

/** The work that a press makes. */
const pressOnce = async (phone: Phone, { button, brings, back }: Press) => {
  const { page, devTools } = phone;
  await page.waitForTimeout(1000); // what the last press began ends first
  const { x, y, width, height } = (await button(page).boundingBox())!;
  const before = await workOf(devTools);
  await page.mouse.click(x + width / 2, y + height / 2);
  await complete(phone, brings);
  const work = (await workOf(devTools)) - before;
  await back(page);
  return work;
};

/** Scrolls the list in the middle of the screen from its top, as fast as a finger throws it, and back where it ends. */
const scroll = async (frames: number) => {
  let list = document.elementFromPoint(195, 500);
  while (list && (list.scrollHeight <= list.clientHeight || !/auto|scroll/.test(getComputedStyle(list).overflowY)))
    list = list.parentElement;
  if (!list) throw new Error('Nothing scrolls');
  list.scrollTop = 0;
  for (let frame = 0, step = 100; frame < frames; frame++) {
    const { scrollTop } = list;
    list.scrollTop += step;
    if (list.scrollTop === scrollTop) step = -step;
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  }
};

/** The work of a frame while a list is scrolled. */
const scrollOnce = async ({ page, devTools }: Phone) => {
  const before = await workOf(devTools);
  await page.evaluate(scroll, FRAMES);
  return ((await workOf(devTools)) - before) / FRAMES;
};

const compareStart = async (chrome: Browser, url: string, emptyUrl: string) => {
  const ours: number[] = [];
  const floors: number[] = [];
  let loaded = 0;
  for (let run = 0; run < RUNS; run++) {
    floors.push((await start(chrome, emptyUrl, 'Open')).work);
    const { work, bytes } = await start(chrome, url, 'Live gameweek');
    ours.push(work);
    loaded = bytes;
  }
  judge('Start', ours, floors);
  console.log(`Size: ${kilobytes(loaded)} loaded by the start, ${kilobytes(sizeOf(APP))} in the whole build`);
};

/** What phones run, without a phone: see `npm run phone`. */
const comparePhones = async (apiUrl: string) => {
  const ours: PhoneTimes[] = [];
  const floors: PhoneTimes[] = [];
  for (let run = 0; run < RUNS; run++) {
    floors.push(await timesOf(EMPTY_PHONE_APP, apiUrl, ['Rows']));
    ours.push(await timesOf(PHONE_APP, apiUrl, ['BottomTabNavigator', { screen: 'MarketNavigator' }]));
  }
  for (const part of ['start', 'page', 'row'] as const) {
    const [works, plain] = [ours, floors].map((all) => all.map((times) => times[part])) as [number[], number[]];
    judge(`On phones: ${part}`, works, plain);
  }
};

const lists = Object.fromEntries(Object.entries(longLists).map(([name, open]) => [name, { open }]));
const only = process.argv[2]?.toLowerCase() ?? '';
const chosen = <Item>(items: Record<string, Item>) =>
  Object.entries(items).filter(([name]) => name.toLowerCase().includes(only));

const bench = async () => {
  if (!chosen({ ...presses, ...lists }).length) throw new Error(`Nothing that is measured has "${only}" in its name`);
  build();
  rmSync(KEPT, { recursive: true, force: true });
  const app = await startServer({ app: APP });
  const emptyApp = await startServer({ app: EMPTY_APP });
  const chrome = await chromium.launch({ executablePath: browser(), args: ['--no-sandbox'] });
  /** Measures each item in turn with the empty app's. */
  const compare = async <Item extends Pick<Press, 'open'>>(
    items: Record<string, Item>,
    plainItem: Item,
    measure: (phone: Phone, item: Item) => Promise<number>,
  ) => {
    for (const [name, item] of chosen(items))
      try {
        const [phone, emptyPhone] = [await openPhone(chrome, app.url), await openPhone(chrome, emptyApp.url)];
        await item.open(phone.page);
        await plainItem.open(emptyPhone.page);
        const works: number[] = [];
        const floors: number[] = [];
        for (let run = 0; run <= RUNS; run++) {
          floors.push(await measure(emptyPhone, plainItem));
          works.push(await measure(phone, item));
        }
        judge(name, works.slice(1), floors.slice(1)); // the first one still asks for data
      } catch (error) {
        console.log(`${name}: NOT MEASURED, ${(error as Error).message.split('\n')[0]} See ${KEPT}`);
        process.exitCode = 1;
        await keep(chrome, name).catch(console.log); // a page that hangs gives no picture
      } finally {
        for (const phone of chrome.contexts()) await phone.close();
      }
  };

  if (!only) {
    await comparePhones(app.url);
    app.reset(); // those phones are British: Marie's account has kept their language, and would go on with "Favourite"
    await compareStart(chrome, app.url, emptyApp.url);
  }
  await compare(presses, plainPress, pressOnce);
  await compare(lists, { open: openPlainRows }, scrollOnce);

  await chrome.close();
  await Promise.all([app.close(), emptyApp.close()]);
};

void bench();
