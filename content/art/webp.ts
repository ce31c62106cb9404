import sharp from 'sharp';
import type { Bitmap } from './render';

/** High enough that outlines stay as sharp as they were drawn. */
const QUALITY = 85;
/** A quick exact picture of more than so many times the bytes of a close one: a thorough one would not be smaller either. */
const HOPELESS = 2.1;

/** Encodes a picture as WebP: soft shades nearly as they are, flat colours exactly, whichever takes fewer bytes. */
export async function encode({ data, width, height }: Bitmap): Promise<Uint8Array> {
  // a clone would copy all pixels
  const picture = () => sharp(data, { raw: { width, height, channels: 4 } });
  const exactly = (effort?: number) => picture().webp({ lossless: true, effort }).toBuffer();
  const [close, quick] = await Promise.all([
    picture().webp({ quality: QUALITY, smartSubsample: true }).toBuffer(),
    exactly(0),
  ]);
  if (quick.length > HOPELESS * close.length) return close;
  const exact = await exactly();
  return close.length < exact.length ? close : exact;
}

/** Many times as fast, exactly, and in more bytes. */
export const encodeDraft = ({ data, width, height }: Bitmap): Promise<Uint8Array> =>
  sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ lossless: true, effort: 0 })
    .toBuffer();

/** Encodes such a draft as all others are. */
export async function finish(draft: Uint8Array): Promise<Uint8Array> {
  const { data, info } = await sharp(draft).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return encode({ data, width: info.width, height: info.height });
}
