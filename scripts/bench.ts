// `npm run bench`: how fast the app starts beside an empty one, how much it loads, and how smoothly long lists move.
import { execSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test';
import { longLists } from '../e2e/longLists';
import { startAs } from '../e2e/startAs';
import { startServer } from '../server/server';
import { browser } from './browser.mjs';

const RUNS = 11;
/** How many times slower than this machine the app's processor is. */
const SLOWDOWN = 4;
const START_GOAL = 1.3;
const FRAME_GOAL = 16.7;

const APP = 'node_modules/.cache/bench/app';
const EMPTY_APP = 'node_modules/.cache/bench/empty';

/** The value that this part of all values stays within. */
const within = (part: number, values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * part) - 1] ?? NaN;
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
const throwList = (chrome: Browser, url: string, open: (page: Page) => Promise<unknown>) =>
  onPhone(chrome, url, async (page, devTools) => {
    await page.goto(url);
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

const bench = async () => {
  build();
  const app = await startServer({ app: APP });
  const emptyApp = await startServer({ app: EMPTY_APP });
  const chrome = await chromium.launch({ executablePath: browser(), args: ['--no-sandbox'] });

  const ours: number[] = [];
  const theirs: number[] = [];
  let loaded = 0;
  for (let run = 0; run < RUNS; run++) {
    theirs.push((await start(chrome, emptyApp.url)).time);
    const { time, bytes } = await start(chrome, app.url);
    ours.push(time);
    loaded = bytes;
  }
  const [our, their] = [within(0.5, ours), within(0.5, theirs)];
  const ratio = Number((our / their).toFixed(2));
  console.log(
    `Start: ${our.toFixed()} ms, an empty app ${their.toFixed()} ms; ratio ${ratio}: ${verdict(ratio, START_GOAL)}`,
  );
  console.log(`Size: ${kilobytes(loaded)} loaded by the start, ${kilobytes(sizeOf(APP))} in the whole build`);

  for (const [name, open] of Object.entries(longLists)) {
    const frames = await throwList(chrome, app.url, open).catch((error: Error) => error);
    if (frames instanceof Error) {
      console.log(`${name}: NOT OPENED, ${frames.message.split('\n')[0]}`);
      process.exitCode = 1;
      continue;
    }
    const [half, most] = [0.5, 0.95].map((part) => Number(within(part, frames).toFixed(1))) as [number, number];
    console.log(
      `${name}: ${frames.length} frames, half within ${half} ms, 95 % within ${most} ms: ${verdict(most, FRAME_GOAL)}`,
    );
  }

  await chrome.close();
  await Promise.all([app.close(), emptyApp.close()]);
};

void bench();
