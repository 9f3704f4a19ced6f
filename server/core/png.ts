import { crc32, deflateSync } from 'node:zlib';

export type Color = readonly [red: number, green: number, blue: number, alpha?: number];

const createChunk = (name: string, data: Buffer) => {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const lengthAndChecksum = Buffer.alloc(8);
  lengthAndChecksum.writeUInt32BE(data.length);
  lengthAndChecksum.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([lengthAndChecksum.subarray(0, 4), body, lengthAndChecksum.subarray(4)]);
};

/** Returns a PNG file in which each pixel is an index into the palette. */
export const encodePng = (
  width: number,
  height: number,
  palette: Color[],
  getColorIndex: (x: number, y: number) => number,
) => {
  const pixels = Buffer.alloc((width + 1) * height); // each row begins with the filter type 0, for no filter
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) pixels[y * (width + 1) + 1 + x] = getColorIndex(x, y);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header.set([8, 3], 8); // 8 bits per pixel, with a palette
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    createChunk('IHDR', header),
    createChunk('PLTE', Buffer.from(palette.flatMap(([red, green, blue]) => [red, green, blue]))),
    createChunk('tRNS', Buffer.from(palette.map(([, , , alpha = 255]) => alpha))),
    createChunk('IDAT', deflateSync(pixels, { level: 1 })),
    createChunk('IEND', Buffer.alloc(0)),
  ]);
};
