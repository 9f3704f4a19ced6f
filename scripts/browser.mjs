import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Returns the path of the machine's own browser, or `undefined` to use Playwright's. */
export const getBrowserPath = () => {
  const browserNames = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
  ];
  const folders = String(process.env.PATH).split(delimiter);
  const paths = browserNames.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM ?? paths.find((file) => existsSync(file));
};
