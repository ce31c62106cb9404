/** Where the first chunk of a WebP file names its kind, and where its content begins. */
const KIND = 12;
const CONTENT = 20;

/** How each kind of first chunk tells the size. */
const SIZES: Record<string, (view: DataView) => [width: number, height: number]> = {
  'VP8 ': view => [view.getUint16(CONTENT + 6, true) & 0x3fff, view.getUint16(CONTENT + 8, true) & 0x3fff],
  VP8L: view => {
    const bits = view.getUint32(CONTENT + 1, true);
    return [(bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1];
  },
  VP8X: view => {
    const at = (place: number) => (view.getUint32(CONTENT + place, true) & 0xffffff) + 1;
    return [at(4), at(7)];
  },
};

/** Width and height as the header of a WebP file tells them. */
export function webpSize({ buffer, byteOffset, byteLength }: Uint8Array): [width: number, height: number] {
  const view = new DataView(buffer, byteOffset, byteLength);
  const kind = byteLength > CONTENT + 10 && String.fromCharCode(...new Uint8Array(buffer, byteOffset + KIND, 4));
  const read = kind && SIZES[kind];
  if (!read) throw new Error('no WebP');
  return read(view);
}
