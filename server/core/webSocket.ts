import { createHash } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

// As much of the WebSocket protocol (RFC 6455) as short texts between an app and this server need.

const MAGIC = '258EAFA5-E914-47DA-95CA-C5AB0DC85B11';
const TEXT = 1;
const CLOSE = 8;
const PING = 9;
const PONG = 10;
const LONGEST = 100_000;

export interface Socket {
  send: (text: string) => void;
  close: () => void;
}
export interface SocketHandlers {
  onText: (text: string) => void;
  onClose: () => void;
}

/** The length takes as few bytes as it can: browsers refuse any other. */
const lengthBytes = (length: number) => {
  if (length < 126) return [length];
  const isShort = length < 2 ** 16;
  const bytes = Buffer.alloc(isShort ? 2 : 8);
  if (isShort) bytes.writeUInt16BE(length);
  else bytes.writeBigUInt64BE(BigInt(length));
  return [isShort ? 126 : 127, ...bytes];
};

/** One whole message; the server's own go out as they are. */
const frameOf = (kind: number, data: Buffer) =>
  Buffer.concat([Buffer.from([0x80 | kind, ...lengthBytes(data.length)]), data]);

/** The first message of what has come in, without its mask; nothing when it isn't there as a whole. */
const readFrame = (input: Buffer) => {
  if (input.length < 2) return undefined;
  const [first = 0, second = 0] = input;
  const short = second & 127;
  const start = short < 126 ? 2 : short === 126 ? 4 : 10;
  if (input.length < start + 4) return undefined;
  const length = short < 126 ? short : short === 126 ? input.readUInt16BE(2) : Number(input.readBigUInt64BE(2));
  const end = start + 4 + length;
  if (length > LONGEST) return { kind: CLOSE, data: Buffer.alloc(0), end: input.length };
  if (input.length < end) return undefined;
  const mask = input.subarray(start, start + 4);
  const data = Buffer.from(input.subarray(start + 4, end).map((byte, i) => byte ^ (mask[i % 4] ?? 0)));
  return { kind: first & 15, data, end };
};

/** Turns an upgraded connection into one that carries texts both ways. */
export const acceptSocket = (request: IncomingMessage, stream: Duplex, handle: (socket: Socket) => SocketHandlers) => {
  const key = createHash('sha1').update(`${request.headers['sec-websocket-key']}${MAGIC}`).digest('base64');
  stream.write(
    `HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: ${key}\r\n\r\n`,
  );
  const close = () => void stream.end(frameOf(CLOSE, Buffer.alloc(0)), () => stream.destroy());
  const { onText, onClose } = handle({ send: (text) => void stream.write(frameOf(TEXT, Buffer.from(text))), close });
  let input: Buffer = Buffer.alloc(0);
  stream.on('data', (part: Buffer) => {
    input = Buffer.concat([input, part]);
    for (let frame = readFrame(input); frame; frame = readFrame(input)) {
      input = input.subarray(frame.end);
      if (frame.kind === TEXT) onText(frame.data.toString());
      if (frame.kind === PING) stream.write(frameOf(PONG, frame.data));
      if (frame.kind === CLOSE) close();
    }
  });
  stream.on('error', () => stream.destroy());
  stream.on('close', onClose);
};
