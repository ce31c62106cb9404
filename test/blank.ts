import { recipe } from '../content/art/recipes';
import { placeholder } from '../content/art/recipes/placeholder';
import { PIXELS_PER_UNIT } from '../content/art/render';

const SIZE = /width="([\d.]+)" height="([\d.]+)"/;
/** Of the chunk that tells the size, and of the whole header. */
const [KIND, LENGTH] = [12, 32];
const SIGNATURE = 0x2f;

/** The beginning of a WebP file that is as large as the picture of this path. */
export async function blank(path: string): Promise<Uint8Array> {
  const [width, height] = SIZE.exec(recipe(path) || placeholder(path))!
    .slice(1)
    .map(side => Math.ceil(Number(side) * PIXELS_PER_UNIT));
  const header = Buffer.alloc(LENGTH);
  header.write('VP8L', KIND);
  header.writeUInt8(SIGNATURE, KIND + 8);
  header.writeUInt32LE((width - 1) | ((height - 1) << 14), KIND + 9);
  return header;
}
