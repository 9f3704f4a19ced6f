// `npm run walk`: taps random elements while responses fail, arrive late or lack fields, and reports errors, empty
// screens and texts with missing values.
// `npm run walk -- 7 500` starts with seed 7 and taps 500 times.
import { execSync } from 'node:child_process';
import { chromium, type Browser, type Page } from '@playwright/test';
import { startClockAt } from '../e2e/startClockAt';
import { startSignedInAs } from '../e2e/startSignedInAs';
import { startServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';
import { getBrowserPath } from './browser.mjs';
import { EXPECTED_ERRORS, MISSING_VALUE, toPathPattern, visitParts } from './parts';

const APP_FOLDER = 'node_modules/.cache/walk/app';
const PARALLEL_PAGE_COUNT = 5;
/** Number of taps before the app restarts with a random account. */
const TAPS_PER_ROUND = 150;
const ACCOUNTS = ['marie', 'marie', 'noah', 'nina'];

const [seed = Date.now() % 100_000, maxTaps = 10_000] = process.argv.slice(2).map(Number);

/**
 * Returns a random number generator. The same seed always yields the same numbers. This function also runs in the page.
 */
const createRandom = (state: number) => () => {
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

interface WalkState {
  random: () => number;
  /** Returns the response field that was changed least often so far, or a random one if there are several. */
  choose: (places: string[]) => Promise<string>;
  /** Descriptions of the latest faults in responses. */
  recentFaults: string[];
  /** Number of requests started so far. */
  startedCount: number;
  /** Number of requests that are still pending. */
  pendingCount: number;
  visitParts: typeof visitParts;
  toPathPattern: typeof toPathPattern;
  missingValue: RegExp;
}
type Walk = typeof globalThis & { walk: WalkState };

/** Runs in the page. Makes responses slow, makes them fail, or removes fields from them. */
const addFaultsToResponses = () => {
  const { walk } = globalThis as Walk;
  const randomBoolean = (probability: number) => walk.random() < probability;
  const recordFault = (description: string) =>
    void (walk.recentFaults = [...walk.recentFaults.slice(-14), description]);

  const removeField = async (data: unknown, urlPath: string) => {
    const places = new Set<string>();
    const path = walk.toPathPattern(urlPath);
    walk.visitParts(data, path, (place) => places.add(place));
    const chosenPlace = await walk.choose([...places]);
    const isEverywhere = randomBoolean(0.5);
    const isNull = randomBoolean(0.5);
    let isRemoved = false;
    walk.visitParts(data, path, (place, fields, name) => {
      if (place !== chosenPlace || (isRemoved && !isEverywhere)) return;
      isRemoved = true;
      if (isNull) fields[name] = null;
      else delete fields[name];
    });
    recordFault(`${chosenPlace} is ${isNull ? 'null' : 'missing'} ${isEverywhere ? 'everywhere' : 'once'}`);
  };

  const originalFetch = globalThis.fetch;
  const fetchWithFaults: typeof fetch = async (...args) => {
    const urlPath = (args[0] as string).replace(/^.*?\/\/[^/]*/, '').slice(0, 90);
    if (!/^\/(apiv2|decision-api|search-api|suggestions)\//.test(urlPath)) return originalFetch(...args);
    if (randomBoolean(0.1)) await new Promise((done) => setTimeout(done, 2000 * walk.random()));
    if (randomBoolean(0.04)) {
      recordFault(`status 500 from ${urlPath}`);
      return new Response('{}', { status: 500 });
    }
    const response = await originalFetch(...args);
    if (!response.ok || /login|token/.test(urlPath) || !randomBoolean(0.35)) return response;
    const data: unknown = await response.json();
    await removeField(data, urlPath);
    return new Response(JSON.stringify(data), response);
  };
  globalThis.fetch = (...args) => {
    walk.startedCount++;
    walk.pendingCount++;
    return fetchWithFaults(...args).finally(() => walk.pendingCount--);
  };
  globalThis.open = () => null;
};

/** Runs in the page. Returns the elements that can be tapped, and texts in which a value is missing. */
const inspectPage = () => {
  const TAPPABLE_SELECTOR = 'a, input, textarea, [tabindex="0"], [role=button], [role=tab], [role=switch], [role=link]';
  const places = [...document.querySelectorAll<HTMLElement>(TAPPABLE_SELECTOR)].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    if (!width || !height || x < 0 || y < 0 || x > innerWidth || y > innerHeight) return [];
    const hit = document.elementFromPoint(x, y);
    if (!hit || !(element.contains(hit) || hit.contains(element))) return [];
    const name = (element.ariaLabel ?? element.innerText ?? '').replace(/\s+/g, ' ').slice(0, 60);
    return [{ x, y, name, isField: /^(INPUT|TEXTAREA)$/.test(element.tagName) }];
  });
  const textsWithMissingValues = new Set<string>();
  const { missingValue } = (globalThis as Walk).walk;
  const textNodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  let textCount = 0;
  while (textNodes.nextNode()) {
    const text = textNodes.currentNode.textContent ?? '';
    const parent = textNodes.currentNode.parentElement;
    if (!parent || /^(SCRIPT|STYLE|NOSCRIPT)$/.test(parent.tagName)) continue;
    if (textCount < 2 && text.trim() && parent.checkVisibility()) textCount++;
    if (missingValue.test(text))
      textsWithMissingValues.add(
        `${text.slice(0, 80)} (in ${parent.parentElement?.parentElement?.textContent?.slice(0, 80)})`,
      );
  }
  for (const { ariaLabel } of document.querySelectorAll<HTMLElement>('[aria-label]'))
    if (ariaLabel && missingValue.test(ariaLabel)) textsWithMissingValues.add(`label ${ariaLabel.slice(0, 120)}`);
  const isBroken = [...document.querySelectorAll<HTMLElement>('[role=alert]')].some((alert) => {
    const { left, top, width, height } = alert.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return (
      /^(Something went wrong here|Un problème est survenu ici)/.test(alert.innerText) &&
      height > 300 &&
      alert.contains(hit)
    );
  });
  const { recentFaults, startedCount, pendingCount } = (globalThis as Walk).walk;
  // Placeholders are animated until the response arrives, so a visible animation means that the page is still loading.
  const isLoading = document.getAnimations().some(({ effect }) => {
    const target = effect?.getTiming().iterations === Infinity && (effect as KeyframeEffect).target;
    // Share buttons are ignored. They stay busy until their images load, and images are turned off here.
    if (!target || /^(Share|Partager)$/.test(target.closest('[aria-busy]')?.textContent ?? '')) return false;
    const { left, top, width, height } = target.getBoundingClientRect();
    return target.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
  return {
    places,
    textsWithMissingValues: [...textsWithMissingValues],
    isBroken,
    textCount,
    recentFaults,
    stuckAfter: isLoading && !pendingCount && startedCount,
    path: location.pathname,
  };
};

const changeCounts = new Map<string, number>();
const chooseLeastChangedField = (places: string[]) => {
  const getChangeCount = (place: string) => changeCounts.get(place) ?? 0;
  const minCount = Math.min(...places.map(getChangeCount));
  const leastChanged = places.filter((place) => getChangeCount(place) === minCount);
  const chosenPlace = leastChanged[Math.floor(Math.random() * leastChanged.length)] ?? '';
  changeCounts.set(chosenPlace, getChangeCount(chosenPlace) + 1);
  return chosenPlace;
};

const problemCounts = new Map<string, number>();
/** Number of times that the error boundary of a tile or row caught each error. */
const caughtErrorCounts = new Map<string, number>();
let tapCount = 0;
let tapCountAtLastNewProblem = 0;

const runRound = async (browser: Browser, url: string, round: number) => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    reducedMotion: 'reduce',
  });
  const page = await context.newPage();
  try {
    await tapRandomly(page, url, round);
  } finally {
    await context.close();
  }
};

const tapRandomly = async (page: Page, url: string, round: number) => {
  const random = createRandom(round);
  const pickRandom = <Value>(list: readonly Value[]) => list[Math.floor(random() * list.length)];
  const steps: string[] = [];
  let recentFaults: string[] = [];
  let lastCaughtError = '';
  const reportProblem = (kind: string, details = '') => {
    const count = problemCounts.get(kind) ?? 0;
    problemCounts.set(kind, count + 1);
    if (count) return;
    tapCountAtLastNewProblem = tapCount;
    console.log(`\n● ${kind}\n${details}\n  seed ${round}, tap ${tapCount}, after: ${steps.slice(-6).join(' → ')}`);
    setTimeout(() => console.log(recentFaults.map((fault) => `    (${round}) ${fault}`).join('\n')), 300);
  };
  const reportError = (text: string) => {
    if (EXPECTED_ERRORS.test(text)) return;
    const [message = '', ...lines] = text.split('\n');
    const stack = lines
      .filter((line) => line.trim().startsWith('at '))
      .map((line) => line.replace(/\(?http.*$/, '').trim());
    const error = [message.slice(0, 160), ...stack.slice(0, 4)].join(' | ');
    // React also logs errors that an error boundary has caught. They may break a tile or a row, but not a whole screen.
    if (/^\w*Error: /.test(message)) {
      lastCaughtError = error;
      caughtErrorCounts.set(error, (caughtErrorCounts.get(error) ?? 0) + 1);
      if (caughtErrorCounts.get(error) === 1)
        console.log(`  Caught by an error boundary: ${error}\n    ${recentFaults.slice(-4).join('\n    ')}`);
    } else reportProblem(error, `  ${stack.slice(4, 14).join(' ')}`);
  };
  page.on('pageerror', (error) => reportError(`uncaught ${error.stack ?? error.message}`));
  page.on('console', (line) => line.type() === 'error' && reportError(line.text()));
  page.on('dialog', (dialog) => void dialog.dismiss());
  await page.exposeFunction('choose', chooseLeastChangedField);
  await startSignedInAs(page, url, pickRandom(ACCOUNTS) ?? '');
  const functionSources = [startClockAt, createRandom, addFaultsToResponses].map(String);
  await page.addInitScript(`globalThis.__name = (named) => named; // the compiler calls it
    (${functionSources[0]})(${TEST_NOW});
    const visitParts = ${String(visitParts)};
    globalThis.walk = { recentFaults: [], startedCount: 0, pendingCount: 0, choose, visitParts, toPathPattern: ${String(toPathPattern)}, missingValue: ${String(MISSING_VALUE)}, random: (${functionSources[1]})(${round}) };
    (${functionSources[2]})()`);
  await page.goto(url);
  await page.waitForTimeout(1500);

  let emptyScreenCount = 0;
  for (let tap = 0; tap < TAPS_PER_ROUND && tapCount < maxTaps; tap++) {
    const screen = await page.evaluate(inspectPage);
    recentFaults = screen.recentFaults;
    for (const text of screen.textsWithMissingValues) reportProblem(`missing value in a text: ${text}`);
    if (screen.isBroken)
      reportProblem(`whole screen replaced by an error message: ${lastCaughtError}`, `  at ${screen.path}`);
    if (screen.stuckAfter) {
      await page.waitForTimeout(3000);
      if ((await page.evaluate(inspectPage)).stuckAfter === screen.stuckAfter)
        reportProblem(`keeps loading without a pending request at ${screen.path}`);
    }
    emptyScreenCount = screen.textCount < 2 ? emptyScreenCount + 1 : 0;
    if (emptyScreenCount === 12) reportProblem(`empty screen at ${screen.path}`);
    const chosenPlace = pickRandom(screen.places);
    if (++tapCount % 500 === 0) console.log(`… ${tapCount} taps`);
    if (!chosenPlace || random() < 0.1) {
      // The URL ends with the number of steps that the user can go back.
      if (random() < 0.5 && /[1-9]\d*$/.test(screen.path)) await page.evaluate(() => history.back());
      else {
        await page.mouse.move(195, 500);
        await page.mouse.wheel(0, random() < 0.7 ? 700 : -700);
      }
      steps.push('back or scroll');
    } else {
      steps.push(chosenPlace.name || '?');
      await page.mouse.click(chosenPlace.x, chosenPlace.y);
      if (chosenPlace.isField) await page.keyboard.type(pickRandom(['a', 'mar', '12', '0', 'zz%/', '5.5']) ?? '');
    }
    await page.waitForTimeout(random() < 0.1 ? 1200 : 120);
    if (!page.url().startsWith(url) || /Login|SignIn/.test(page.url())) break;
  }
};

const main = async () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  console.log('Building the app…');
  execSync(`npx expo export -p web --no-minify --output-dir ${APP_FOLDER}`, {
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const api = await startServer({ app: APP_FOLDER, now: TEST_NOW });
  const browser = await chromium.launch({
    executablePath: getBrowserPath(),
    args: ['--no-sandbox', '--blink-settings=imagesEnabled=false'],
  });
  let round = seed;
  await Promise.all(
    Array.from({ length: PARALLEL_PAGE_COUNT }, async () => {
      while (tapCount < maxTaps && browser.isConnected())
        await runRound(browser, api.url, round++).catch((error: Error) =>
          console.log(`A page was closed early: ${error.message}`),
        );
    }),
  );
  await browser.close();
  await api.close();
  console.log(
    `\n${tapCount} taps with the seeds ${seed} to ${round - 1} found ${problemCounts.size} problems, none of them in the last ${tapCount - tapCountAtLastNewProblem} taps.`,
  );
  console.log(
    `${changeCounts.size} fields were removed from responses. Error boundaries of tiles and rows caught ${caughtErrorCounts.size} different errors.`,
  );
  for (const [kind, count] of [...problemCounts].toSorted(([, a], [, b]) => b - a)) console.log(`${count} × ${kind}`);
  process.exitCode = problemCounts.size ? 1 : 0;
};
void main();
