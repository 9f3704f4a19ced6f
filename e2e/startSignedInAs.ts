import type { Page } from '@playwright/test';
import { POST_AUTH_QUILLBIT_LOGIN_ENDPOINT } from '../src/api/endpoints';

/**
 * Signs the user in before the page first loads. After signing out, the user stays signed out, even if the page is
 * reloaded.
 */
export const startSignedInAs = async (page: Page, apiUrl: string, username: string) => {
  const body = JSON.stringify({ username, password: 'quillbit' });
  const response = await fetch(`${apiUrl}apiv2/${POST_AUTH_QUILLBIT_LOGIN_ENDPOINT}`, { method: 'POST', body });
  await page.addInitScript(
    (tokens: Record<string, string>) => {
      if (sessionStorage.getItem('journey')) return;
      for (const [name, value] of Object.entries({ ...tokens, journey: 'begun' })) sessionStorage.setItem(name, value);
    },
    (await response.json()) as Record<string, string>,
  );
};
