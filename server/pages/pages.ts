import type { IncomingMessage, ServerResponse } from 'node:http';
import { PRIVACY_POLICY_ENDPOINT, TERMS_OF_USE_ENDPOINT } from '@/api/endpoints';
import type { Clock } from '../core/clock';
import type { ServerControls } from '../core/controls';
import { Fields } from '../core/fields';
import { parseJson, readBody, sendHtml, sendPicture } from '../core/http';
import { isPicturePath } from '../core/pictures';
import { Refusal } from '../core/refusal';
import type { SignIns } from '../core/signIns';
import { getDrawing } from '../views/drawings';
import { CONTROL_PATH, renderControlPage, runControlCommand } from './control';
import { escapeHtml, renderPage } from './html';
import { getRedirectUrl, SIGN_IN_PATH, renderSignInPage } from './signIn';

interface Services {
  clock: Clock;
  controls: ServerControls;
  signIns: SignIns;
  phoneAddress: string;
}

/** Width in pixels of a picture whose URL doesn't specify one. */
const DEFAULT_PICTURE_WIDTH = 160;
const CONTROL_LINK = `<p><a class="button" href="${CONTROL_PATH}">Open the API controls</a>`;

const handleControlCommand = async (
  request: IncomingMessage,
  response: ServerResponse,
  name: string,
  { controls, clock }: Pick<Services, 'controls' | 'clock'>,
) => {
  const text = await readBody(request);
  const isForm = !!request.headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  const fields = new Fields(isForm ? Object.fromEntries(new URLSearchParams(text)) : parseJson(text));
  try {
    runControlCommand(controls, name, fields, clock.now());
  } catch (error) {
    if (!isForm || !(error instanceof Refusal)) throw error;
    const body = `<p>${escapeHtml(error.message)}.${CONTROL_LINK}`;
    return sendHtml(response, renderPage('Invalid setting', body), error.status);
  }
  return isForm ? response.writeHead(303, { location: CONTROL_PATH }).end() : response.writeHead(204).end();
};

/** Renders a placeholder for the websites that the app links to. */
export const renderExternalPage = (path: string) =>
  renderPage(
    'Local API',
    `<p>There is no page <code>${escapeHtml(path)}</code> here. In production, the app's links open the real website.${CONTROL_LINK}`,
  );

/**
 * Handles requests for pictures, the sign-in page, the control page, the terms of use and the privacy policy. Returns
 * `undefined` for other paths.
 */
export const handlePageRequest = (request: IncomingMessage, response: ServerResponse, url: URL, services: Services) => {
  const { clock, controls, signIns, phoneAddress } = services;
  const { pathname: path, searchParams: query } = url;
  if (isPicturePath(path)) {
    const width = Number(query.get('width')) || DEFAULT_PICTURE_WIDTH;
    return sendPicture(response, getDrawing(path), path.endsWith('.svg'), width);
  }
  if (path === SIGN_IN_PATH) return sendHtml(response, renderSignInPage(signIns, query));
  if (path.startsWith(`${SIGN_IN_PATH}/`)) {
    const name = decodeURIComponent(path.slice(SIGN_IN_PATH.length + 1));
    const location = getRedirectUrl(signIns, name, query, String(request.headers.host), phoneAddress);
    return response.writeHead(302, { location }).end();
  }
  if (path === CONTROL_PATH) return sendHtml(response, renderControlPage(controls, clock.now()));
  if (path.startsWith(`${CONTROL_PATH}/`) && request.method === 'POST')
    return handleControlCommand(request, response, path.slice(CONTROL_PATH.length + 1), services);
  if (path === TERMS_OF_USE_ENDPOINT)
    return sendHtml(response, renderPage('Terms of use', '<p>The real terms of use are on the website.'));
  if (path === PRIVACY_POLICY_ENDPOINT)
    return sendHtml(response, renderPage('Privacy policy', '<p>The real privacy policy is on the website.'));
  return undefined;
};
