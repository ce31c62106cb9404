import sharp from 'sharp';
import type { Bitmap } from './render';

/** High enough that outlines stay as sharp as they were drawn. */
const QUALITY = 85;

/** Encodes a picture as WebP: soft shades nearly as they are, flat colours exactly, whichever takes fewer bytes. */
export async function encode({ data, width, height }: Bitmap): Promise<Uint8Array> {
  const picture = sharp(data, { raw: { width, height, channels: 4 } });
  const [close, exact] = await Promise.all([
    picture.clone().webp({ quality: QUALITY, smartSubsample: true }).toBuffer(),
    picture.clone().webp({ lossless: true }).toBuffer(),
  ]);
  return close.length < exact.length ? close : exact;
}
