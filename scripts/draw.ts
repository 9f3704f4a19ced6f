// `npm run draw -- market card` renders screens as devices lay them out, and reports visual problems. By default, each
// screen is rendered for an iPhone and for a small Android phone in French. Options select another phone.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { startServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';

const { values, positionals: screens } = parseArgs({
  allowPositionals: true,
  options: {
    /** `ios` or `android`. */
    system: { type: 'string' },
    /** Screen size in points, such as `390x844`. */
    size: { type: 'string' },
    language: { type: 'string' },
    /** `light` or `dark`. */
    theme: { type: 'string' },
    /** Account to sign in with. Empty to stay signed out. */
    as: { type: 'string' },
  },
});

const toPhone = ({ system = 'ios', size = '390x844', language = 'en-US', theme = 'light', as = 'marie' }) => {
  const [width, height] = size.split('x').map(Number);
  return { name: [system, size, language, theme].join('-'), system, width, height, language, theme, account: as };
};
const phones = Object.keys(values).length
  ? [toPhone(values)]
  : [toPhone({}), toPhone({ system: 'android', size: '360x640', language: 'fr' })];

/** Matches Jest's warnings about timers that are still running at the end. They would look like failures. */
const IGNORED_WARNING_PATTERN =
  /Force exiting Jest|^A worker process has failed to exit|has been torn down|at Timeout\._onTimeout/;

const drawScreens = async () => {
  if (!screens.length)
    throw new Error(
      'Name the screens to draw, as in `npm run draw -- market`. Their names are in scripts/draw/screens.ts.',
    );
  const api = await startServer({ now: TEST_NOW });
  const env = {
    ...process.env,
    EXPO_PUBLIC_API_URL: api.url,
    DRAW: JSON.stringify({ screens, phones, folder: 'dist/drawn' }),
  };
  const jestArguments = [
    'node_modules/jest/bin/jest.js',
    '--config',
    'scripts/draw/jest.config.js',
    '--silent',
    '--forceExit',
  ];
  const jestProcess = spawn(process.execPath, jestArguments, { env, stdio: ['inherit', 'inherit', 'pipe'] });
  let errorOutput = '';
  jestProcess.stderr.setEncoding('utf8').on('data', (chunk) => (errorOutput += chunk));
  jestProcess.on('close', (code) => {
    const lines = errorOutput.split('\n').filter((line) => line.trim() && !IGNORED_WARNING_PATTERN.test(line));
    if (lines.length) console.error(lines.join('\n'));
    process.exitCode = code ?? 1;
    void api.close();
  });
};
void drawScreens();
