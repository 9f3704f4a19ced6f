import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The machine's own browser; none found: the one that Playwright has brought. */
export const browser = () => {
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = String(process.env.PATH).split(delimiter);
  const found = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  return process.env.CHROMIUM ?? found.find((file) => existsSync(file));
};
