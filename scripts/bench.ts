// `npm run bench`: how fast the app starts beside an empty one, how much it loads, what a press takes, and how smoothly
// long lists move. `npm run bench -- market` measures the presses and lists alone that have "market" in their names.
import { execSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { longLists } from '../e2e/longLists';
import { presses, type Press } from '../e2e/presses';
import { startAs } from '../e2e/startAs';
import { startServer } from '../server/server';
import { browser } from './browser.mjs';

const RUNS = 11;
const PRESSES = 10;
/** How many times slower than this machine the app's processor is. */
const SLOWDOWN = 4;
/** Times the empty app's. */
const START_GOAL = 1.6;
/** Times the frames of plain rows, on average. */
const FRAMES_GOAL = 1.3;

const APP = 'node_modules/.cache/bench/app';
const EMPTY_APP = 'node_modules/.cache/bench/empty';

/** The value that this part of all values stays within. */
const within = (part: number, values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * part) - 1] ?? NaN;
const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
const verdict = (value: number, goal: number) => `${value <= goal ? 'good' : 'TOO SLOW'} (goal: ${goal})`;
const kilobytes = (bytes: number) => `${Math.round(bytes / 1024)} kB`;

const build = () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  const expo = (command: string) => execSync(`npx expo ${command}`, { env, stdio: ['ignore', 'ignore', 'inherit'] });
  for (const folder of [APP, EMPTY_APP]) rmSync(folder, { recursive: true, force: true });
  mkdirSync(EMPTY_APP, { recursive: true });
  expo(`export -p web --output-dir ${APP}`);
  expo(`export:embed --platform web --dev false --entry-file scripts/EmptyApp.tsx --bundle-output ${EMPTY_APP}/app.js`);
  const html = readFileSync(`${APP}/index.html`, 'utf8');
  writeFileSync(`${EMPTY_APP}/index.html`, html.replace(/src="[^"]+\.js"/, 'src="/app.js"'));
};

const sizeOf = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((file) => statSync(join(folder, file)))
    .reduce((sum, file) => sum + (file.isFile() ? file.size : 0), 0);

type Steps<Result> = (page: Page, devTools: CDPSession) => Promise<Result>;

/** Gives `steps` a phone that has never seen the app, with Marie signed in. */
const onPhone = async <Result>(chrome: Browser, url: string, steps: Steps<Result>) => {
  const phone = await chrome.newContext({ viewport: { width: 390, height: 844 }, isMobile: true, hasTouch: true });
  const page = await phone.newPage();
  await startAs(page, url, 'marie');
  const result = await steps(page, await phone.newCDPSession(page));
  await phone.close();
  return result;
};

/** The time until there is something to see, and the bytes that the start takes. */
const start = (chrome: Browser, url: string) =>
  onPhone(chrome, url, async (page, devTools) => {
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    await page.goto(url);
    await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
    return page.evaluate(() => {
      const loaded = ['navigation', 'resource'].flatMap((type) => performance.getEntriesByType(type));
      return {
        time: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? NaN,
        bytes: loaded.reduce((sum, file) => sum + (file as PerformanceResourceTiming).encodedBodySize, 0),
      };
    });
  });

/** The times of all frames in which something scrolls, while the screen is thrown three times. */
const throwList = (chrome: Browser, url: string, open: (page: Page) => Promise<unknown>, place = '') =>
  onPhone(chrome, url, async (page, devTools) => {
    await page.goto(`${url}${place}`);
    await open(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    const frames = page.evaluate(async () => {
      const times: number[] = [];
      let moved = false;
      let over = false;
      addEventListener('scroll', () => (moved = true), true);
      addEventListener('benchOver', () => (over = true));
      for (let last = performance.now(); !over;) {
        const now = await new Promise<number>(requestAnimationFrame);
        if (moved) times.push(now - last);
        moved = false;
        last = now;
      }
      return times;
    });
    // A finger's scrolling moves nothing here.
    const fling = { x: 195, y: 500, yDistance: -8000, speed: 5000, gestureSourceType: 'mouse' } as const;
    for (let time = 0; time < 3; time++) await devTools.send('Input.synthesizeScrollGesture', fling);
    await page.evaluate(() => dispatchEvent(new Event('benchOver')));
    return frames;
  });

/** Waits until the text, or something of that name, is in view and painted; gives how long that took since the press. */
const waitFor = async (text: string) => {
  let pressedAt = 0;
  addEventListener('click', ({ timeStamp }) => (pressedAt ||= timeStamp), { capture: true, once: true });
  const path = `//*[text()="${text}" or @aria-label="${text}"]`;
  // Searched anew only when the page has changed: in each frame, the search itself would slow down what it waits for.
  let found: XPathResult | undefined;
  const changes = new MutationObserver(() => (found = undefined));
  const all = { attributeFilter: ['aria-label'], characterData: true, childList: true, subtree: true };
  changes.observe(document.body, all);
  for (;;) {
    await new Promise(requestAnimationFrame);
    if (!pressedAt) continue;
    found ??= document.evaluate(path, document.body, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
    for (let place = 0; place < found.snapshotLength; place++) {
      const element = found.snapshotItem(place) as Element;
      const { height, top } = element.getBoundingClientRect();
      if (!height || top >= innerHeight || !element.checkVisibility()) continue;
      changes.disconnect();
      await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)));
      return performance.now() - pressedAt;
    }
  }
};

/** The times between a press and what it is for. */
const pressOften = (chrome: Browser, url: string, { open, press, brings, back }: Press) =>
  onPhone(chrome, url, async (page, devTools) => {
    await page.goto(url);
    await open(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    const times: number[] = [];
    for (let time = 0; time < PRESSES; time++) {
      await page.waitForTimeout(1500); // what the last press began ends first
      const arrival = page.evaluate(waitFor, brings);
      await press(page);
      times.push(await arrival);
      await back(page);
    }
    return times;
  });

const compareStart = async (chrome: Browser, url: string, emptyUrl: string) => {
  const ours: number[] = [];
  const theirs: number[] = [];
  let loaded = 0;
  for (let run = 0; run < RUNS; run++) {
    theirs.push((await start(chrome, emptyUrl)).time);
    const { time, bytes } = await start(chrome, url);
    ours.push(time);
    loaded = bytes;
  }
  const [our, their] = [within(0.5, ours), within(0.5, theirs)];
  const ratio = Number((our / their).toFixed(2));
  console.log(
    `Start: ${our.toFixed()} ms, an empty app ${their.toFixed()} ms; ratio ${ratio}: ${verdict(ratio, START_GOAL)}`,
  );
  console.log(`Size: ${kilobytes(loaded)} loaded by the start, ${kilobytes(sizeOf(APP))} in the whole build`);
};

const only = process.argv[2]?.toLowerCase() ?? '';
const chosen = <Item>(items: Record<string, Item>) =>
  Object.entries(items).filter(([name]) => name.toLowerCase().includes(only));

const bench = async () => {
  build();
  const app = await startServer({ app: APP });
  const emptyApp = await startServer({ app: EMPTY_APP });
  const chrome = await chromium.launch({ executablePath: browser(), args: ['--no-sandbox'] });

  if (!only) await compareStart(chrome, app.url, emptyApp.url);
  for (const [name, press] of chosen(presses)) {
    const times = await pressOften(chrome, app.url, press);
    const [half, most] = [0.5, 0.95].map((part) => Math.round(within(part, times))) as [number, number];
    console.log(`Press: ${name}: half within ${half} ms, 95 % within ${most} ms: ${verdict(half, press.goal)}`);
  }

  const plain = average(
    await throwList(chrome, emptyApp.url, (page) => page.getByText('Row 1').first().waitFor(), '#rows'),
  );
  console.log(`Plain rows: a frame takes ${plain.toFixed()} ms on average`);
  for (const [name, open] of chosen(longLists)) {
    const frames = await throwList(chrome, app.url, open).catch((error: Error) => error);
    if (frames instanceof Error) {
      console.log(`${name}: NOT OPENED, ${frames.message.split('\n')[0]}`);
      process.exitCode = 1;
      continue;
    }
    const [half, most] = [0.5, 0.95].map((part) => Math.round(within(part, frames))) as [number, number];
    const ratio = Number((average(frames) / plain).toFixed(1));
    console.log(
      `${name}: ${frames.length} frames, half within ${half} ms, 95 % within ${most} ms, on average ${ratio} times a plain one: ${verdict(ratio, FRAMES_GOAL)}`,
    );
  }

  await chrome.close();
  await Promise.all([app.close(), emptyApp.close()]);
};

void bench();
