// `npm run walk`: presses whatever a finger could, at random, while requests fail, come late or lack parts, and tells what
// the app doesn't survive. `npm run walk -- 7 500` begins with the seed 7 and presses 500 times.
import { execSync } from 'node:child_process';
import { chromium, type Browser, type Page } from '@playwright/test';
import { startAs } from '../e2e/startAs';
import { startClockAt } from '../e2e/startClockAt';
import { startServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';
import { browser } from './browser.mjs';
import { EXPECTED_ERRORS, HOLE, placeOf, visitParts } from './parts';

const APP = 'node_modules/.cache/walk/app';
const PAGES = 5;
/** After so many presses the app starts anew, as somebody else. */
const ROUND = 150;
const ACCOUNTS = ['marie', 'marie', 'noah', 'nina'];

const [seed = Date.now() % 100_000, presses = 10_000] = process.argv.slice(2).map(Number);

/** The same numbers for the same seed. It runs in the page as well. */
const createRandom = (state: number) => () => {
  state = (state + 0x6d2b79f5) | 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

interface Walked {
  random: () => number;
  /** Of the parts of an answer, one that has been left in peace so far. */
  choose: (places: string[]) => Promise<string>;
  /** What was done to the last answers. */
  odd: string[];
  /** How many requests have begun, and how many of them are under way. */
  begun: number;
  asked: number;
  visitParts: typeof visitParts;
  placeOf: typeof placeOf;
  hole: RegExp;
}
type Walk = typeof globalThis & { walk: Walked };

/** In the page: lets answers fail, or takes parts out of them. */
const spoilAnswers = () => {
  const { walk } = globalThis as Walk;
  const chance = (part: number) => walk.random() < part;
  const note = (what: string) => void (walk.odd = [...walk.odd.slice(-14), what]);

  const spoil = async (record: unknown, address: string) => {
    const places = new Set<string>();
    const path = walk.placeOf(address);
    walk.visitParts(record, path, (place) => places.add(place));
    const chosen = await walk.choose([...places]);
    const isEverywhere = chance(0.5);
    const isNull = chance(0.5);
    let isDone = false;
    walk.visitParts(record, path, (place, fields, name) => {
      if (place !== chosen || (isDone && !isEverywhere)) return;
      isDone = true;
      if (isNull) fields[name] = null;
      else delete fields[name];
    });
    note(`${isNull ? 'null' : 'without'} ${isEverywhere ? 'each' : 'one'} ${chosen}`);
  };

  const ask = globalThis.fetch;
  const answerTo: typeof fetch = async (...asked) => {
    const address = (asked[0] as string).replace(/^.*?\/\/[^/]*/, '').slice(0, 90);
    if (!/^\/(apiv2|decision-api|search-api|suggestions)\//.test(address)) return ask(...asked);
    if (chance(0.1)) await new Promise((done) => setTimeout(done, 2000 * walk.random()));
    if (chance(0.04)) {
      note(`500 ${address}`);
      return new Response('{}', { status: 500 });
    }
    const answer = await ask(...asked);
    if (!answer.ok || /login|token/.test(address) || !chance(0.35)) return answer;
    const record: unknown = await answer.json();
    await spoil(record, address);
    return new Response(JSON.stringify(record), answer);
  };
  globalThis.fetch = (...asked) => {
    walk.begun++;
    walk.asked++;
    return answerTo(...asked).finally(() => walk.asked--);
  };
  globalThis.open = () => null;
};

/** In the page: where a finger could press, and what doesn't belong into a text. */
const look = () => {
  const PRESSABLE = 'a, input, textarea, [tabindex="0"], [role=button], [role=tab], [role=switch], [role=link]';
  const places = [...document.querySelectorAll<HTMLElement>(PRESSABLE)].flatMap((element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    if (!width || !height || x < 0 || y < 0 || x > innerWidth || y > innerHeight) return [];
    const hit = document.elementFromPoint(x, y);
    if (!hit || !(element.contains(hit) || hit.contains(element))) return [];
    const name = (element.ariaLabel ?? element.innerText ?? '').replace(/\s+/g, ' ').slice(0, 60);
    return [{ x, y, name, isField: /^(INPUT|TEXTAREA)$/.test(element.tagName) }];
  });
  const odd = new Set<string>();
  const { hole } = (globalThis as Walk).walk;
  const words = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  let written = 0;
  while (words.nextNode()) {
    const text = words.currentNode.textContent ?? '';
    const parent = words.currentNode.parentElement;
    if (!parent || /^(SCRIPT|STYLE|NOSCRIPT)$/.test(parent.tagName)) continue;
    if (written < 2 && text.trim() && parent.checkVisibility()) written++;
    if (hole.test(text))
      odd.add(`${text.slice(0, 80)} (in ${parent.parentElement?.parentElement?.textContent?.slice(0, 80)})`);
  }
  for (const { ariaLabel } of document.querySelectorAll<HTMLElement>('[aria-label]'))
    if (ariaLabel && hole.test(ariaLabel)) odd.add(`label ${ariaLabel.slice(0, 120)}`);
  const isBroken = [...document.querySelectorAll<HTMLElement>('[role=alert]')].some((alert) => {
    const { left, top, width, height } = alert.getBoundingClientRect();
    const hit = document.elementFromPoint(left + width / 2, top + height / 2);
    return (
      /^(Something went wrong here|Un problème est survenu ici)/.test(alert.innerText) &&
      height > 300 &&
      alert.contains(hit)
    );
  });
  const { odd: odds, begun, asked } = (globalThis as Walk).walk;
  // Whatever stands in for an answer moves until that comes.
  const isWaiting = document.getAnimations().some(({ effect }) => {
    const target = effect?.getTiming().iterations === Infinity && (effect as KeyframeEffect).target;
    // To share, a button waits for pictures, and the walk loads none.
    if (!target || /^(Share|Partager)$/.test(target.closest('[aria-busy]')?.textContent ?? '')) return false;
    const { left, top, width, height } = target.getBoundingClientRect();
    return target.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
  return {
    places,
    odd: [...odd],
    isBroken,
    written,
    odds,
    stuckAfter: isWaiting && !asked && begun,
    at: location.pathname,
  };
};

const spoilt = new Map<string, number>();
const chooseRarest = (places: string[]) => {
  const timesOf = (place: string) => spoilt.get(place) ?? 0;
  const least = Math.min(...places.map(timesOf));
  const rarest = places.filter((place) => timesOf(place) === least);
  const chosen = rarest[Math.floor(Math.random() * rarest.length)] ?? '';
  spoilt.set(chosen, timesOf(chosen) + 1);
  return chosen;
};

const found = new Map<string, number>();
/** What a tile or a row has thrown. */
const survived = new Map<string, number>();
let pressed = 0;
let lastNew = 0;

const walkRound = async (chrome: Browser, url: string, round: number) => {
  const phone = await chrome.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    reducedMotion: 'reduce',
  });
  const page = await phone.newPage();
  try {
    await walkIn(page, url, round);
  } finally {
    await phone.close();
  }
};

const walkIn = async (page: Page, url: string, round: number) => {
  const random = createRandom(round);
  const pick = <Value>(list: readonly Value[]) => list[Math.floor(random() * list.length)];
  const steps: string[] = [];
  let odds: string[] = [];
  let caught = '';
  const tell = (kind: string, more = '') => {
    const times = found.get(kind) ?? 0;
    found.set(kind, times + 1);
    if (times) return;
    lastNew = pressed;
    console.log(`\n● ${kind}\n${more}\n  round ${round}, press ${pressed}: ${steps.slice(-6).join(' → ')}`);
    setTimeout(() => console.log(odds.map((one) => `    (${round}) ${one}`).join('\n')), 300);
  };
  const tellError = (text: string) => {
    if (EXPECTED_ERRORS.test(text)) return;
    const [message = '', ...lines] = text.split('\n');
    const stack = lines
      .filter((line) => line.trim().startsWith('at '))
      .map((line) => line.replace(/\(?http.*$/, '').trim());
    const error = [message.slice(0, 160), ...stack.slice(0, 4)].join(' | ');
    // React tells also what a net has caught. Tiles and rows may fail, screens may not.
    if (/^\w*Error: /.test(message)) {
      caught = error;
      survived.set(error, (survived.get(error) ?? 0) + 1);
      if (survived.get(error) === 1) console.log(`  survived ${error}\n    ${odds.slice(-4).join('\n    ')}`);
    } else tell(error, `  ${stack.slice(4, 14).join(' ')}`);
  };
  page.on('pageerror', (error) => tellError(`uncaught ${error.stack ?? error.message}`));
  page.on('console', (line) => line.type() === 'error' && tellError(line.text()));
  page.on('dialog', (dialog) => void dialog.dismiss());
  await page.exposeFunction('choose', chooseRarest);
  await startAs(page, url, pick(ACCOUNTS) ?? '');
  const functions = [startClockAt, createRandom, spoilAnswers].map(String);
  await page.addInitScript(`globalThis.__name = (named) => named; // the compiler calls it
    (${functions[0]})(${TEST_NOW});
    const visitParts = ${String(visitParts)};
    globalThis.walk = { odd: [], begun: 0, asked: 0, choose, visitParts, placeOf: ${String(placeOf)}, hole: ${String(HOLE)}, random: (${functions[1]})(${round}) };
    (${functions[2]})()`);
  await page.goto(url);
  await page.waitForTimeout(1500);

  let empty = 0;
  for (let press = 0; press < ROUND && pressed < presses; press++) {
    const seen = await page.evaluate(look);
    odds = seen.odds;
    for (const text of seen.odd) tell(`text: ${text}`);
    if (seen.isBroken) tell(`screen lost: ${caught}`, `  at ${seen.at}`);
    if (seen.stuckAfter) {
      await page.waitForTimeout(3000);
      if ((await page.evaluate(look)).stuckAfter === seen.stuckAfter) tell(`waits for nothing at ${seen.at}`);
    }
    empty = seen.written < 2 ? empty + 1 : 0;
    if (empty === 12) tell(`empty screen at ${seen.at}`);
    const chosen = pick(seen.places);
    if (++pressed % 500 === 0) console.log(`… ${pressed} presses`);
    if (!chosen || random() < 0.1) {
      // The address ends with the number of steps back.
      if (random() < 0.5 && /[1-9]\d*$/.test(seen.at)) await page.evaluate(() => history.back());
      else {
        await page.mouse.move(195, 500);
        await page.mouse.wheel(0, random() < 0.7 ? 700 : -700);
      }
      steps.push('back or scroll');
    } else {
      steps.push(chosen.name || '?');
      await page.mouse.click(chosen.x, chosen.y);
      if (chosen.isField) await page.keyboard.type(pick(['a', 'mar', '12', '0', 'zz%/', '5.5']) ?? '');
    }
    await page.waitForTimeout(random() < 0.1 ? 1200 : 120);
    if (!page.url().startsWith(url) || /Login|SignIn/.test(page.url())) break;
  }
};

const main = async () => {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1' };
  execSync(`npx expo export -p web --no-minify --output-dir ${APP}`, { env, stdio: ['ignore', 'ignore', 'inherit'] });
  const api = await startServer({ app: APP, now: TEST_NOW });
  const chrome = await chromium.launch({
    executablePath: browser(),
    args: ['--no-sandbox', '--blink-settings=imagesEnabled=false'],
  });
  let round = seed;
  await Promise.all(
    Array.from({ length: PAGES }, async () => {
      while (pressed < presses && chrome.isConnected())
        await walkRound(chrome, api.url, round++).catch((error: Error) => console.log(`round ended: ${error.message}`));
    }),
  );
  await chrome.close();
  await api.close();
  console.log(
    `\n${pressed} presses with the seeds ${seed} to ${round - 1}; the last ${pressed - lastNew} brought nothing new.`,
  );
  console.log(`${spoilt.size} parts of answers were missing once; tiles and rows survived ${survived.size} errors.`);
  for (const [kind, times] of [...found].toSorted(([, a], [, b]) => b - a)) console.log(`${times} × ${kind}`);
  process.exitCode = found.size ? 1 : 0;
};
void main();
