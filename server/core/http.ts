import { createReadStream, existsSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { BasicError } from '@/constants/apiErrors';
import type { Fault } from './controls';
import { LIMIT, OFFSET, PAGING_ANSWERS } from './paging';
import { drawPicture, drawVector, PICTURES, PICTURES_PATH, type Drawing } from './pictures';
import { Refusal, refuse } from './refusal';

const LARGEST_BODY = 1_000_000;
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

export const readText = async (request: IncomingMessage): Promise<string> => {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > LARGEST_BODY) refuse(BasicError.RequestBodyInvalid, 'The body is too long');
    parts.push(part);
  }
  return Buffer.concat(parts).toString();
};

export const parseJson = (text: string): unknown => {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return refuse(BasicError.RequestBodyInvalid, 'The body is no JSON');
  }
};

/** Pages in a browser come from another port, and may send and read the API's own headers. */
export const allowBrowsers = (response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-headers', ['authorization', 'content-type', OFFSET, LIMIT].join());
  response.setHeader('access-control-allow-methods', 'GET,POST,PUT,DELETE');
  response.setHeader('access-control-expose-headers', PAGING_ANSWERS.join());
  response.setHeader('access-control-max-age', '600');
};

/** Pictures are named without their host until whoever asks has told it. */
export const addressPictures = (text: string, { headers }: IncomingMessage) =>
  text.replaceAll(PICTURES, `http://${headers.host}${PICTURES_PATH}`);

/** As the real server writes it: null where a list is empty. */
export const writeList = (_: string, value: unknown) => (Array.isArray(value) && !value.length ? null : value);

/** No value is an answer without a body. Its pictures have the width that was asked for. */
export const sendJson = (response: ServerResponse, status: number, value: unknown, width?: number) => {
  if (value === undefined) return response.writeHead(204).end();
  const answer = addressPictures(JSON.stringify(value, writeList), response.req);
  const text = width ? answer.replaceAll('.png"', `.png?width=${width}"`) : answer;
  response.writeHead(status, { 'content-type': 'application/json' }).end(text);
};

export const sendPage = (response: ServerResponse, html: string, status = 200) =>
  response.writeHead(status, { 'content-type': TYPES['.html'] }).end(html);

export const sendPicture = (response: ServerResponse, drawing: Drawing, isVector: boolean, width: number) =>
  response
    .writeHead(200, { 'cache-control': 'max-age=86400', 'content-type': isVector ? 'image/svg+xml' : 'image/png' })
    .end(isVector ? drawVector(drawing) : drawPicture(drawing, width));

/** A file of a browser build; every other path is one of the app's own, and gets its page. */
export const sendFile = (response: ServerResponse, folder: string, path: string) => {
  const asked = join(folder, normalize(path));
  const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(folder, 'index.html');
  response.writeHead(200, { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file)
    .on('error', () => response.destroy())
    .pipe(response);
};

export const sendFault = (response: ServerResponse, { kind, errorCode }: Fault) => {
  const error = 'Asked to fail';
  if (kind === 'brokenLine') response.destroy();
  else if (kind === 'emptyBody') response.writeHead(200).end();
  else if (kind === 'emptyRecord') sendJson(response, 200, {});
  else if (kind === 'null') sendJson(response, 200, null);
  else if (kind === 'notJson') response.writeHead(200, { 'content-type': 'text/plain' }).end(error);
  else if (kind === 'errorBody') sendJson(response, 200, { error, errorCode });
  else if (kind !== 'noAnswer') sendJson(response, Number(kind), { error });
};

/** Tells what went wrong. What is no refusal is a mistake of ours: it goes to the console. */
export const sendError = (response: ServerResponse, error: unknown) => {
  // The rest of a body that was too long still lies in the line: nobody else is to use it.
  if (!response.req.complete) response.setHeader('connection', 'close');
  if (error instanceof Refusal)
    return sendJson(response, error.status, { error: error.message, errorCode: error.errorCode });
  if (error instanceof URIError)
    return sendJson(response, 400, { error: 'The path cannot be read', errorCode: BasicError.PathParamInvalid });
  console.error(error);
  sendJson(response, 500, { error: String(error), errorCode: BasicError.TechnicalError });
};
