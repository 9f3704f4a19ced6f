// `npm run bench` measures how much CPU time the app needs to start, open pages, handle taps and scroll long lists,
// compared with an empty app. Measurements of the two apps alternate, and cover the web build and the Android bundle.
// The results are similar on a busy machine, because the time of other processes doesn't count.
// `npm run bench -- auctions` measures only the taps and lists with "auctions" in their names.
import { execSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { longListOpeners } from '../e2e/longListOpeners';
import { startSignedInAs } from '../e2e/startSignedInAs';
import { taps, type Tap } from '../e2e/taps';
import { startServer } from '../server/server';
import { getBrowserPath } from './browser.mjs';
import { baselineRatios } from './measured';
import { measurePhone, type PhoneTimes } from './phone/measurePhone';
import { PHONE_BUILD_ENV } from './phone/phoneBuildEnv.mjs';

const RUN_COUNT = 7;
const FRAME_COUNT = 40;
/** Factor by which a ratio may exceed its value in `measured.ts`. */
const MAX_SLOWDOWN_FACTOR = 1.3;

const BUILD_FOLDER = 'node_modules/.cache/bench';
const APP_FOLDER = `${BUILD_FOLDER}/app`;
const EMPTY_APP_FOLDER = `${BUILD_FOLDER}/empty`;
const PHONE_APP_FOLDER = `${BUILD_FOLDER}/phoneApp`;
const EMPTY_PHONE_APP_FOLDER = `${BUILD_FOLDER}/emptyPhoneApp`;
/** Folder for screenshots and requests of failed measurements. */
const FAILURE_FOLDER = 'dist/notMeasured';

const emptyAppTap: Tap = {
  open: (page) => page.getByText('Open').waitFor(),
  button: (page) => page.getByText('Open'),
  expectedText: 'Row 1',
  back: (page) => page.getByRole('link', { name: /back/ }).click(),
};
const openEmptyAppRows = async (page: Page) => {
  await page.getByText('Open').click();
  await page.getByText('Row 1').first().waitFor();
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;
const formatKilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

/** Prints the median CPU time, its ratio to the empty app's, and whether the ratio has grown too much. */
const reportCpuTimes = (name: string, cpuTimes: number[], emptyAppTimes: number[]) => {
  const ratio = median(cpuTimes.map((cpuTime, run) => cpuTime / emptyAppTimes[run]!));
  const limit = (baselineRatios[name] ?? NaN) * MAX_SLOWDOWN_FACTOR;
  const verdict = Number.isNaN(limit)
    ? `NEW, add the ratio ${ratio.toFixed(1)} to scripts/measured.ts`
    : `${ratio > limit ? 'TOO SLOW' : 'ok'} (limit: ${limit.toFixed(1)})`;
  const times = `${median(cpuTimes).toFixed(1)} ms, ${ratio.toFixed(1)} times as long as the empty app`;
  console.log(`${name}: ${times}: ${verdict}`);
};

const buildApps = () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  const runExpo = (command: string, values = {}) =>
    execSync(`npx expo ${command}`, { env: { ...env, ...values }, stdio: ['ignore', 'ignore', 'inherit'] });
  const emptyAppCommand = 'export:embed --dev false --entry-file scripts/EmptyApp.tsx';
  const emptyPhoneCodeFolder = `${EMPTY_PHONE_APP_FOLDER}/_expo/static/js/android`;
  console.log('Building the apps…');
  rmSync(BUILD_FOLDER, { recursive: true, force: true });
  for (const folder of [EMPTY_APP_FOLDER, emptyPhoneCodeFolder]) mkdirSync(folder, { recursive: true });
  runExpo(`export -p web --output-dir ${APP_FOLDER}`);
  runExpo(`export -p android --no-bytecode --no-minify --output-dir ${PHONE_APP_FOLDER}`, PHONE_BUILD_ENV);
  runExpo(`${emptyAppCommand} --platform web --bundle-output ${EMPTY_APP_FOLDER}/app.js`);
  runExpo(
    `${emptyAppCommand} --platform android --minify false --bundle-output ${emptyPhoneCodeFolder}/app.js`,
    PHONE_BUILD_ENV,
  );
  const html = readFileSync(`${APP_FOLDER}/index.html`, 'utf8');
  writeFileSync(`${EMPTY_APP_FOLDER}/index.html`, html.replace(/src="[^"]+\.js"/, 'src="/app.js"'));
};

const getFolderSize = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => statSync(join(folder, file)))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);

/** Returns the CPU time that the page has used so far, in milliseconds. */
const getCpuTime = async (devTools: CDPSession) => {
  const { metrics } = await devTools.send('Performance.getMetrics');
  return 1000 * (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? NaN);
};

/** Opens the app in a new browser context with the screen size of a phone, signed in as Marie. */
const openMobilePage = async (browser: Browser, url: string) => {
  const phone = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    reducedMotion: 'reduce',
  });
  const page = await phone.newPage();
  await startSignedInAs(page, url, 'marie');
  const devTools = await phone.newCDPSession(page);
  await devTools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(url);
  return { page, devTools };
};
type MobilePage = Awaited<ReturnType<typeof openMobilePage>>;

/** Whether an element with this text or label is in view. */
const isInView = (text: string) => {
  const xpath = `//*[text()="${text}" or @aria-label="${text}"]`;
  const matches = document.evaluate(xpath, document.body, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
  return Array.from({ length: matches.snapshotLength }, (_, index) => matches.snapshotItem(index) as Element).some(
    (element) => {
      const { height, top } = element.getBoundingClientRect();
      return height > 0 && top < innerHeight && element.checkVisibility();
    },
  );
};

/** Saves screenshots of the app and the empty app, and their latest requests with the status of each response. */
const saveFailure = async (browser: Browser, name: string) => {
  mkdirSync(FAILURE_FOLDER, { recursive: true });
  const pages = browser.contexts().flatMap((phone) => phone.pages());
  for (const [index, page] of pages.entries()) {
    const file = `${FAILURE_FOLDER}/${name}${index ? ', empty app' : ''}`;
    const requestLines = (await page.requests()).map(
      (request) => `${request.existingResponse()?.status() ?? 'no response'} ${request.method()} ${request.url()}`,
    );
    writeFileSync(`${file}.txt`, requestLines.join('\n'));
    await page.screenshot({ path: `${file}.png` });
  }
};

/** Waits until the page shows the text and is idle. */
const waitUntilIdle = async ({ page, devTools }: MobilePage, text: string) => {
  const deadline = Date.now() + 60_000;
  for (let previousCpuTime = NaN; Date.now() < deadline;) {
    const cpuTime = await getCpuTime(devTools);
    if (cpuTime - previousCpuTime < 10 && (await page.evaluate(isInView, text))) return;
    previousCpuTime = await getCpuTime(devTools);
    await page.waitForTimeout(400);
  }
  throw new Error(`The page didn't show "${text}" and become idle within a minute.`);
};

const measureStart = async (browser: Browser, url: string, expectedText: string) => {
  const phone = await openMobilePage(browser, url);
  await waitUntilIdle(phone, expectedText);
  const cpuTime = await getCpuTime(phone.devTools);
  const bytes = await phone.page.evaluate(() =>
    ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type) as PerformanceResourceTiming[])
      .reduce((sum, file) => sum + file.encodedBodySize, 0),
  );
  await phone.page.context().close();
  return { cpuTime, bytes };
};

/** Returns the CPU time from a tap until the page is idle again. */
const measureTap = async (phone: MobilePage, { button, expectedText, back }: Tap) => {
  const { page, devTools } = phone;
  await page.waitForTimeout(1000); // waits until the app has finished the work of the previous tap
  const { x, y, width, height } = (await button(page).boundingBox())!;
  const previousCpuTime = await getCpuTime(devTools);
  await page.mouse.click(x + width / 2, y + height / 2);
  await waitUntilIdle(phone, expectedText);
  const cpuTime = (await getCpuTime(devTools)) - previousCpuTime;
  await back(page);
  return cpuTime;
};

/** Scrolls the list in the middle of the screen from its top, as fast as a fling, and reverses at its end. */
const scrollList = async (frameCount: number) => {
  let list = document.elementFromPoint(195, 500);
  while (list && (list.scrollHeight <= list.clientHeight || !/auto|scroll/.test(getComputedStyle(list).overflowY)))
    list = list.parentElement;
  if (!list) throw new Error('There is no list to scroll.');
  list.scrollTop = 0;
  for (let frame = 0, step = 100; frame < frameCount; frame++) {
    const { scrollTop } = list;
    list.scrollTop += step;
    if (list.scrollTop === scrollTop) step = -step;
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  }
};

/** Returns the CPU time per frame while a list is scrolled. */
const measureScroll = async ({ page, devTools }: MobilePage) => {
  const previousCpuTime = await getCpuTime(devTools);
  await page.evaluate(scrollList, FRAME_COUNT);
  return ((await getCpuTime(devTools)) - previousCpuTime) / FRAME_COUNT;
};

const compareStart = async (browser: Browser, url: string, emptyUrl: string) => {
  const appTimes: number[] = [];
  const emptyAppTimes: number[] = [];
  let loadedBytes = 0;
  for (let run = 0; run < RUN_COUNT; run++) {
    emptyAppTimes.push((await measureStart(browser, emptyUrl, 'Open')).cpuTime);
    const { cpuTime, bytes } = await measureStart(browser, url, 'Live gameweek');
    appTimes.push(cpuTime);
    loadedBytes = bytes;
  }
  reportCpuTimes('Start', appTimes, emptyAppTimes);
  console.log(
    `Size: ${formatKilobytes(loadedBytes)} loaded at startup, ${formatKilobytes(getFolderSize(APP_FOLDER))} in the whole build`,
  );
};

/** Measures the Android bundles in Node, as `npm run phone` does. */
const comparePhoneApps = async (apiUrl: string) => {
  const appTimes: PhoneTimes[] = [];
  const emptyAppTimes: PhoneTimes[] = [];
  for (let run = 0; run < RUN_COUNT; run++) {
    emptyAppTimes.push(await measurePhone(EMPTY_PHONE_APP_FOLDER, apiUrl, ['Rows']));
    appTimes.push(await measurePhone(PHONE_APP_FOLDER, apiUrl, ['BottomTabNavigator', { screen: 'MarketNavigator' }]));
  }
  for (const measurement of ['start', 'page', 'row'] as const) {
    const [cpuTimes, emptyTimes] = [appTimes, emptyAppTimes].map((runs) => runs.map((times) => times[measurement])) as [
      number[],
      number[],
    ];
    reportCpuTimes(`On phones: ${measurement}`, cpuTimes, emptyTimes);
  }
};

const lists = Object.fromEntries(Object.entries(longListOpeners).map(([name, open]) => [name, { open }]));
const nameFilter = process.argv[2]?.toLowerCase() ?? '';
const filterByName = <Item>(items: Record<string, Item>) =>
  Object.entries(items).filter(([name]) => name.toLowerCase().includes(nameFilter));

const bench = async () => {
  const items = { ...taps, ...lists };
  if (!filterByName(items).length)
    throw new Error(`No name contains "${nameFilter}". Choose from: ${Object.keys(items).join(', ')}`);
  buildApps();
  rmSync(FAILURE_FOLDER, { recursive: true, force: true });
  const app = await startServer({ app: APP_FOLDER });
  const emptyApp = await startServer({ app: EMPTY_APP_FOLDER });
  const browser = await chromium.launch({ executablePath: getBrowserPath(), args: ['--no-sandbox'] });
  /** Measures each tap or list, alternating with the empty app's. */
  const compareWithEmptyApp = async <Item extends Pick<Tap, 'open'>>(
    items: Record<string, Item>,
    emptyAppItem: Item,
    measure: (phone: MobilePage, item: Item) => Promise<number>,
  ) => {
    for (const [name, item] of filterByName(items))
      try {
        const [phone, emptyPhone] = [
          await openMobilePage(browser, app.url),
          await openMobilePage(browser, emptyApp.url),
        ];
        await item.open(phone.page);
        await emptyAppItem.open(emptyPhone.page);
        const cpuTimes: number[] = [];
        const emptyAppTimes: number[] = [];
        for (let run = 0; run <= RUN_COUNT; run++) {
          emptyAppTimes.push(await measure(emptyPhone, emptyAppItem));
          cpuTimes.push(await measure(phone, item));
        }
        reportCpuTimes(name, cpuTimes.slice(1), emptyAppTimes.slice(1)); // without the first run, which still fetches data
      } catch (error) {
        console.log(
          `${name}: NOT MEASURED, ${(error as Error).message.split('\n')[0]} A screenshot and the requests are in ${FAILURE_FOLDER}`,
        );
        process.exitCode = 1;
        await saveFailure(browser, name).catch(console.log); // fails if the page hangs
      } finally {
        for (const phone of browser.contexts()) await phone.close();
      }
  };

  if (!nameFilter) {
    await comparePhoneApps(app.url);
    // Resets the API, because the Android bundles have switched Marie's account to British English, but the lists look
    // for the American "Favorite".
    app.reset();
    await compareStart(browser, app.url, emptyApp.url);
  }
  await compareWithEmptyApp(taps, emptyAppTap, measureTap);
  await compareWithEmptyApp(lists, { open: openEmptyAppRows }, measureScroll);

  await browser.close();
  await Promise.all([app.close(), emptyApp.close()]);
};

void bench();
