// `npm run draw -- market card`: draws screens as phones lay them out, and names what looks broken. Without options they
// are drawn twice, as an iPhone and as a small Android phone in French; options say which phone it is instead.
import { spawn } from 'node:child_process';
import { parseArgs } from 'node:util';
import { startServer } from '../server/server';
import { TEST_NOW } from '../src/testing/testNow';

const { values, positionals: screens } = parseArgs({
  allowPositionals: true,
  options: {
    /** `ios` or `android`. */
    system: { type: 'string' },
    /** In points: `390x844`. */
    size: { type: 'string' },
    language: { type: 'string' },
    /** `light` or `dark`. */
    theme: { type: 'string' },
    /** Whose account it is; empty for nobody's. */
    as: { type: 'string' },
  },
});

const phoneOf = ({ system = 'ios', size = '390x844', language = 'en-US', theme = 'light', as = 'marie' }) => {
  const [width, height] = size.split('x').map(Number);
  return { name: [system, size, language, theme].join('-'), system, width, height, language, theme, account: as };
};
const phones = Object.keys(values).length
  ? [phoneOf(values)]
  : [phoneOf({}), phoneOf({ system: 'android', size: '360x640', language: 'fr' })];

/** What Jest says of screens that are still in motion when they have been drawn. It reads like a failure. */
const NOISE = /Force exiting Jest|^A worker process has failed to exit|has been torn down|at Timeout\._onTimeout/;

const draw = async () => {
  if (!screens.length)
    throw new Error('What is to be drawn? Say `npm run draw -- market`; `scripts/draw/screens.ts` has all names.');
  const api = await startServer({ now: TEST_NOW });
  const env = {
    ...process.env,
    EXPO_PUBLIC_API_URL: api.url,
    DRAW: JSON.stringify({ screens, phones, folder: 'dist/drawn' }),
  };
  const jest = ['node_modules/jest/bin/jest.js', '--config', 'scripts/draw/jest.config.js', '--silent', '--forceExit'];
  const child = spawn(process.execPath, jest, { env, stdio: ['inherit', 'inherit', 'pipe'] });
  let said = '';
  child.stderr.setEncoding('utf8').on('data', (part) => (said += part));
  child.on('close', (code) => {
    const lines = said.split('\n').filter((line) => line.trim() && !NOISE.test(line));
    if (lines.length) console.error(lines.join('\n'));
    process.exitCode = code ?? 1;
    void api.close();
  });
};
void draw();
