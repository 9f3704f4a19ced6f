import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { createContext, runInContext } from 'node:vm';
import { buildSync } from 'esbuild';
import { TEST_NOW } from '@/testing/testNow';
import type { Phone } from './native';

type Outside = typeof outside;
interface PhoneOptions extends Pick<Outside, 'system' | 'secrets'> {
  /** The folder of the phone builds. */
  builds: string;
  apiUrl: string;
}

/** The address that the builds were made for. */
const BUILT_FOR = 'http://api.test/';
/** What the service answers that sends notifications. */
const PUSH_TOKEN = '{ "data": { "expoPushToken": "ExponentPushToken[test]" } }';
/** Phones lack them, though Node has them. */
const LACKING = `
  for (const name of ['FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) delete Intl[name];
  delete Array.fromAsync;
  for (const type of [Map, Object]) delete type.groupBy;
`;

/** Starts the app as a phone does, and gives what the phone knows of it. */
export const startPhone = ({ builds, apiUrl, ...options }: PhoneOptions): Phone => {
  const ask: Outside['ask'] = async (method, url, headers, body) => {
    if (url.endsWith('/getExpoPushToken')) return { status: 200, headers: [], body: PUSH_TOKEN };
    if (!url.startsWith(BUILT_FOR)) return undefined; // the phones' stores can't be reached from here
    const answer = await fetch(url.replace(BUILT_FOR, apiUrl), { method, headers, body: body as BodyInit });
    return { status: answer.status, headers: [...answer.headers], body: await answer.text() };
  };
  const given: Outside = {
    ...options,
    start: TEST_NOW,
    ask,
    now: () => performance.now(),
    breathe: () => setImmediate(),
  };
  const context = createContext({
    outside: given,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true, useEngineQueue: () => true, enablePromiseRejectionTracker() {} },
  }) as { phone: Phone };
  const entryPoints = [join(__dirname, 'native/index.ts')];
  const { outputFiles } = buildSync({ entryPoints, bundle: true, write: false, format: 'iife' });
  const folder = join(builds, '_expo/static/js', options.system);
  const app = readFileSync(join(folder, readdirSync(folder)[0]!), 'utf8');

  runInContext(LACKING, context);
  runInContext(outputFiles[0]!.text, context, { filename: 'phone.js' });
  process.on('unhandledRejection', context.phone.tell);
  runInContext(app, context, { filename: 'app.js' });
  runInContext("RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 1)", context);
  return context.phone;
};
