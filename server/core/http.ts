import { createReadStream, existsSync, statSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { BasicError } from '@/constants/apiErrors';
import type { Fault } from './controls';
import { LIMIT_HEADER, OFFSET_HEADER, PAGING_RESPONSE_HEADERS } from './paging';
import { drawPng, drawSvg, PICTURE_SCHEME, PICTURE_PATH_PREFIX, type Drawing } from './pictures';
import { Refusal, refuse } from './refusal';

const MAX_BODY_BYTES = 1_000_000;
const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.ico': 'image/x-icon',
};

export const readBody = async (request: IncomingMessage): Promise<string> => {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > MAX_BODY_BYTES)
      refuse(BasicError.RequestBodyInvalid, `The request body is larger than ${MAX_BODY_BYTES} bytes`);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString();
};

export const parseJson = (text: string): unknown => {
  if (!text) return undefined;
  try {
    return JSON.parse(text) as unknown;
  } catch {
    return refuse(BasicError.RequestBodyInvalid, "The request body isn't valid JSON");
  }
};

/**
 * Adds CORS headers. They are needed because the browser loads the app from another port, and because the app sends and
 * reads custom headers.
 */
export const addCorsHeaders = (response: ServerResponse) => {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader(
    'access-control-allow-headers',
    ['authorization', 'content-type', OFFSET_HEADER, LIMIT_HEADER].join(),
  );
  response.setHeader('access-control-allow-methods', 'GET,POST,PUT,DELETE');
  response.setHeader('access-control-expose-headers', PAGING_RESPONSE_HEADERS.join());
  response.setHeader('access-control-max-age', '600');
};

/** Replaces the scheme of picture URLs with the server's address, which is only known from the request. */
export const resolvePictureUrls = (text: string, { headers }: IncomingMessage) =>
  text.replaceAll(PICTURE_SCHEME, `http://${headers.host}${PICTURE_PATH_PREFIX}`);

/** Replaces empty lists with `null` in JSON, like the real server. */
export const replaceEmptyListsWithNull = (_: string, value: unknown) =>
  Array.isArray(value) && !value.length ? null : value;

/**
 * Sends a value as JSON, or status 204 without a body if it is `undefined`. With a `width`, the URLs of pictures
 * request that width.
 */
export const sendJson = (response: ServerResponse, status: number, value: unknown, width?: number) => {
  if (value === undefined) return response.writeHead(204).end();
  const json = resolvePictureUrls(JSON.stringify(value, replaceEmptyListsWithNull), response.req);
  const text = width ? json.replaceAll('.png"', `.png?width=${width}"`) : json;
  response.writeHead(status, { 'content-type': 'application/json' }).end(text);
};

export const sendHtml = (response: ServerResponse, html: string, status = 200) =>
  response.writeHead(status, { 'content-type': CONTENT_TYPES['.html'] }).end(html);

export const sendPicture = (response: ServerResponse, drawing: Drawing, isVector: boolean, width: number) =>
  response
    .writeHead(200, { 'cache-control': 'max-age=86400', 'content-type': isVector ? 'image/svg+xml' : 'image/png' })
    .end(isVector ? drawSvg(drawing) : drawPng(drawing, width));

/** Sends a file of the browser build. Any other path is a route of the app, so `index.html` is sent instead. */
export const sendAppFile = (response: ServerResponse, folder: string, path: string) => {
  const requestedFile = join(folder, normalize(path));
  const file =
    existsSync(requestedFile) && statSync(requestedFile).isFile() ? requestedFile : join(folder, 'index.html');
  response.writeHead(200, { 'content-type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream' });
  createReadStream(file)
    .on('error', () => response.destroy())
    .pipe(response);
};

export const simulateFault = (response: ServerResponse, { kind, errorCode }: Fault) => {
  const error = 'Simulated failure';
  if (kind === 'connectionLost') response.destroy();
  else if (kind === 'emptyBody') response.writeHead(200).end();
  else if (kind === 'emptyRecord') sendJson(response, 200, {});
  else if (kind === 'null') sendJson(response, 200, null);
  else if (kind === 'notJson') response.writeHead(200, { 'content-type': 'text/plain' }).end(error);
  else if (kind === 'errorBody') sendJson(response, 200, { error, errorCode });
  else if (kind !== 'noResponse') sendJson(response, Number(kind), { error });
};

/** Sends an error response. Unexpected errors are bugs in this server, so they are also logged with their stack. */
export const sendError = (response: ServerResponse, error: unknown) => {
  // If the body was too long, the rest of it is still being sent, so the connection can't be reused.
  if (!response.req.complete) response.setHeader('connection', 'close');
  if (error instanceof Refusal)
    return sendJson(response, error.status, { error: error.message, errorCode: error.errorCode });
  if (error instanceof URIError)
    return sendJson(response, 400, {
      error: 'The path contains an invalid escape sequence',
      errorCode: BasicError.PathParamInvalid,
    });
  console.error(error);
  sendJson(response, 500, { error: String(error), errorCode: BasicError.TechnicalError });
};
