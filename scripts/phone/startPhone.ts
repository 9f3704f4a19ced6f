import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setImmediate } from 'node:timers/promises';
import { createContext, runInContext, Script } from 'node:vm';
import { buildSync } from 'esbuild';
import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '@/api/endpoints';
import { TEST_NOW } from '@/testing/testNow';
import type { Phone } from './native';
import { PHONE_BUILD_ENV } from './phoneBuildEnv.mjs';

type Outside = typeof outside;
interface PhoneOptions extends Pick<Outside, 'system'> {
  buildFolder: string;
  apiUrl: string;
  /** Changes the body of a response before the app receives it. */
  change?: (url: string, text: string) => string;
}

const { EXPO_PUBLIC_API_URL: BUILD_API_URL } = PHONE_BUILD_ENV;
const PUSH_TOKEN_RESPONSE = '{ "data": { "expoPushToken": "ExponentPushToken[test]" } }';
/** Script that removes features of Node that devices don't support. */
const FEATURE_REMOVAL_SCRIPT = `
  for (const name of ['FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
  for (const name of ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']) delete Intl[name];
  delete Array.fromAsync;
  for (const type of [Map, Object]) delete type.groupBy;
`;

/** Signs Marie in and returns the response, whose fields are named like the app's keys in the secure storage. */
const signInMarie = async (apiUrl: string) => {
  const body = JSON.stringify({ username: 'marie', password: 'quillbit' });
  const response = await fetch(`${apiUrl}apiv2/${POST_AUTH_QUILLBIT_LOGIN_ENDPOINT}`, { method: 'POST', body });
  return (await response.json()) as Record<string, string>;
};

/** Starts the app on a simulated phone, signed in as Marie, and returns the phone. */
export const startPhone = async ({
  buildFolder,
  apiUrl,
  system,
  change = (_, text) => text,
}: PhoneOptions): Promise<Phone> => {
  const sendRequest: Outside['sendRequest'] = async (method, url, headers, body) => {
    if (url.endsWith('/getExpoPushToken')) return { status: 200, headers: [], body: PUSH_TOKEN_RESPONSE };
    if (!url.startsWith(BUILD_API_URL)) return undefined; // only the API can be reached from here, not the app stores
    const response = await fetch(url.replace(BUILD_API_URL, apiUrl), { method, headers, body: body as BodyInit });
    return { status: response.status, headers: [...response.headers], body: change(url, await response.text()) };
  };
  const outsideValues: Outside = {
    system,
    secrets: await signInMarie(apiUrl),
    start: TEST_NOW,
    sendRequest: sendRequest,
    getCpuTime: () => {
      const { user, system } = process.cpuUsage();
      return (user + system) / 1000;
    },
    flushPromises: () => setImmediate(),
  };
  const context = createContext({
    outside: outsideValues,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: { hasPromise: () => true, useEngineQueue: () => true, enablePromiseRejectionTracker() {} },
  }) as { phone: Phone };
  const entryPoints = [join(__dirname, 'native/index.ts')];
  const { outputFiles } = buildSync({ entryPoints, bundle: true, write: false, format: 'iife' });
  const folder = join(buildFolder, '_expo/static/js', system);
  const appSource = readFileSync(join(folder, readdirSync(folder)[0]!), 'utf8');

  runInContext(FEATURE_REMOVAL_SCRIPT, context);
  runInContext(outputFiles[0]!.text, context, { filename: 'phone.js' });
  process.on('unhandledRejection', context.phone.recordError);
  const script = new Script(appSource, { filename: 'app.js' }); // devices run precompiled code, so compiling isn't measured
  const startedAt = outsideValues.getCpuTime();
  script.runInContext(context);
  runInContext("RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true }, 1)", context);
  context.phone.scriptTime.total += outsideValues.getCpuTime() - startedAt;
  return context.phone;
};
