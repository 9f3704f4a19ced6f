import type { IncomingMessage, ServerResponse } from 'node:http';
import { PRIVACY_POLICY_ENDPOINT, TERMS_OF_USE_ENDPOINT } from '@/api/endpoints';
import type { Clock } from '../core/clock';
import type { Controls } from '../core/controls';
import { Fields } from '../core/fields';
import { parseJson, readText, sendPage, sendPicture } from '../core/http';
import { isPicture } from '../core/pictures';
import { Refusal } from '../core/refusal';
import type { SignIns } from '../core/signIns';
import { drawingOf } from '../views/drawings';
import { CONTROL, controlPage, runCommand } from './control';
import { escape, pageOf } from './html';
import { afterSignIn, SIGN_IN, signInPage } from './signIn';

interface Site {
  clock: Clock;
  controls: Controls;
  signIns: SignIns;
  phoneAddress: string;
}

/** In pixels, unless another one is asked for. */
const PICTURE_WIDTH = 160;

const command = async (
  request: IncomingMessage,
  response: ServerResponse,
  name: string,
  { controls, clock }: Pick<Site, 'controls' | 'clock'>,
) => {
  const text = await readText(request);
  const isForm = !!request.headers['content-type']?.startsWith('application/x-www-form-urlencoded');
  const fields = new Fields(isForm ? Object.fromEntries(new URLSearchParams(text)) : parseJson(text));
  try {
    runCommand(controls, name, fields, clock.now());
  } catch (error) {
    if (!isForm || !(error instanceof Refusal)) throw error;
    const back = `<p>${escape(error.message)}.<p><a class="button" href="${CONTROL}">Back</a>`;
    return sendPage(response, pageOf('That did not work', back), error.status);
  }
  return isForm ? response.writeHead(303, { location: CONTROL }).end() : response.writeHead(204).end();
};

/** Stands in for the web sites to which the app's links lead. */
export const outerPage = (path: string) =>
  pageOf('Outside Quillbit', `<p>The real web site would show its page ${escape(path)} here.`);

/** Everything but the API: pictures, the sign-in page, the controls and the web site. Nothing for any other path. */
export const answerPage = (request: IncomingMessage, response: ServerResponse, url: URL, site: Site) => {
  const { clock, controls, signIns, phoneAddress } = site;
  const { pathname: path, searchParams: query } = url;
  if (isPicture(path)) {
    const width = Number(query.get('width')) || PICTURE_WIDTH;
    return sendPicture(response, drawingOf(path), path.endsWith('.svg'), width);
  }
  if (path === SIGN_IN) return sendPage(response, signInPage(signIns, query));
  if (path.startsWith(`${SIGN_IN}/`)) {
    const name = decodeURIComponent(path.slice(SIGN_IN.length + 1));
    const location = afterSignIn(signIns, name, query, String(request.headers.host), phoneAddress);
    return response.writeHead(302, { location }).end();
  }
  if (path === CONTROL) return sendPage(response, controlPage(controls, clock.now()));
  if (path.startsWith(`${CONTROL}/`) && request.method === 'POST')
    return command(request, response, path.slice(CONTROL.length + 1), site);
  if (path === TERMS_OF_USE_ENDPOINT) return sendPage(response, pageOf('Terms of use', '<p>Play fair.'));
  if (path === PRIVACY_POLICY_ENDPOINT)
    return sendPage(response, pageOf('Privacy policy', '<p>Nothing leaves this machine.'));
  return undefined;
};
