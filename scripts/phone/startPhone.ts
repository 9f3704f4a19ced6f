import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { createContext, runInContext, Script } from 'node:vm';
import { buildSync } from 'esbuild';
import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '@/api/endpoints';
import { TEST_NOW } from '@/testing/testNow';
import { FOR_PHONES } from './forPhones.mjs';
import type { Phone } from './native';

type Outside = typeof outside;
interface PhoneOptions extends Pick<Outside, 'system'> {
  /** The folder of the phone builds. */
  builds: string;
  apiUrl: string;
  /** What becomes of the text of an answer on its way. */
  change?: (url: string, text: string) => string;
}

const { EXPO_PUBLIC_API_URL: BUILT_FOR } = FOR_PHONES;
/** What the service answers that sends notifications. */
const PUSH_TOKEN = '{ "data": { "expoPushToken": "ExponentPushToken[test]" } }';
/** Phones lack them, though Node has them. */
const LACKING = `
  for (const name of ['FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) delete Intl[name];
  delete Array.fromAsync;
  for (const type of [Map, Object]) delete type.groupBy;
`;

const signMarieIn = async (apiUrl: string) => {
  const body = JSON.stringify({ username: 'marie', password: 'quillbit' });
  const answer = await fetch(`${apiUrl}apiv2/${POST_AUTH_QUILLBIT_LOGIN_ENDPOINT}`, { method: 'POST', body });
  return (await answer.json()) as Record<string, string>;
};

/** Starts the app as a phone does on which Marie is signed in, and gives what the phone knows of it. */
export const startPhone = async ({
  builds,
  apiUrl,
  system,
  change = (_, text) => text,
}: PhoneOptions): Promise<Phone> => {
  const ask: Outside['ask'] = async (method, url, headers, body) => {
    if (url.endsWith('/getExpoPushToken')) return { status: 200, headers: [], body: PUSH_TOKEN };
    if (!url.startsWith(BUILT_FOR)) return undefined; // the phones' stores can't be reached from here
    const answer = await fetch(url.replace(BUILT_FOR, apiUrl), { method, headers, body: body as BodyInit });
    return { status: answer.status, headers: [...answer.headers], body: change(url, await answer.text()) };
  };
  const given: Outside = {
    system,
    secrets: await signMarieIn(apiUrl),
    start: TEST_NOW,
    ask,
    now: () => {
      const { user, system } = process.cpuUsage();
      return (user + system) / 1000;
    },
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
  const folder = join(builds, '_expo/static/js', system);
  const app = readFileSync(join(folder, readdirSync(folder)[0]!), 'utf8');

  runInContext(LACKING, context);
  runInContext(outputFiles[0]!.text, context, { filename: 'phone.js' });
  process.on('unhandledRejection', context.phone.tell);
  const code = new Script(app, { filename: 'app.js' }); // phones needn't read it: they get it compiled
  const begun = given.now();
  code.runInContext(context);
  runInContext("RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 1)", context);
  context.phone.scriptTime.total += given.now() - begun;
  return context.phone;
};
