import type { Page } from '@playwright/test';
import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '../src/api/endpoints';

/** Lets the page start with this account signed in. Once only: whoever signs out stays out, also after loading the page again. */
export const startAs = async (page: Page, apiUrl: string, username: string) => {
  const body = JSON.stringify({ username, password: 'quillbit' });
  const answer = await fetch(`${apiUrl}apiv2/${POST_AUTH_QUILLBIT_LOGIN_ENDPOINT}`, { method: 'POST', body });
  await page.addInitScript(
    (tokens: Record<string, string>) => {
      if (sessionStorage.getItem('journey')) return;
      for (const [name, value] of Object.entries({ ...tokens, journey: 'begun' })) sessionStorage.setItem(name, value);
    },
    (await answer.json()) as Record<string, string>,
  );
};
