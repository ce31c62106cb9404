import { promisify } from 'node:util';
import { constants, crc32, deflate } from 'node:zlib';
import { index } from './palette';
import type { Bitmap } from './render';

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
const BIT_DEPTH = 8;
const RGBA = 6;
const PALETTE = 3;

/** Encodes a picture as PNG. */
export async function encodePng({ width, height, data }: Bitmap): Promise<Uint8Array> {
  return Buffer.concat([header(width, height, RGBA), ...(await rows(data, width * 4))]);
}

/** Encodes a drawing of flat colours, in a quarter of the bytes. */
export async function encodeFlatPng(bitmap: Bitmap): Promise<Uint8Array> {
  const { width, height } = bitmap;
  const { colours, pixels } = index(bitmap);
  const palette = chunk('PLTE', Uint8Array.from(colours.flatMap(colour => colour.slice(0, 3))));
  const alphas = chunk(
    'tRNS',
    Uint8Array.from(colours, colour => colour[3]),
  );
  return Buffer.concat([header(width, height, PALETTE), palette, alphas, ...(await rows(pixels, width))]);
}

function header(width: number, height: number, kind: number): Buffer {
  const data = Buffer.alloc(13);
  data.writeUInt32BE(width, 0);
  data.writeUInt32BE(height, 4);
  data.set([BIT_DEPTH, kind], 8);
  return Buffer.concat([SIGNATURE, chunk('IHDR', data)]);
}

/** Rows stay unfiltered: that packs flat colours and hard outlines best. */
async function rows(data: Uint8Array, stride: number): Promise<Buffer[]> {
  const height = data.length / stride;
  const rows = new Uint8Array((stride + 1) * height);
  for (let y = 0; y < height; y++) rows.set(data.subarray(y * stride, (y + 1) * stride), y * (stride + 1) + 1);
  const packed = await promisify(deflate)(rows, { level: constants.Z_BEST_COMPRESSION });
  return [chunk('IDAT', packed), chunk('IEND', Buffer.alloc(0))];
}

function chunk(type: string, data: Uint8Array): Buffer {
  const out = Buffer.alloc(data.length + 12);
  out.writeUInt32BE(data.length, 0);
  out.write(type, 4, 'latin1');
  out.set(data, 8);
  out.writeUInt32BE(crc32(out.subarray(4, -4)), out.length - 4);
  return out;
}
