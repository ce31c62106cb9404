import { strFromU8, unzipSync } from 'fflate';
import { load, registerLoader } from '../engine';

/** An archive whose members are unpacked when they are first asked for. */
export class ZipArchive {
  constructor(private readonly bytes: Uint8Array) {
    // an archive that cannot be read fails here, while somebody still waits for the download
    unzipSync(bytes, { filter: () => false });
  }

  /** The member's text, or null when the archive has none of that name. */
  text(name: string): string | null {
    const files = unzipSync(this.bytes, { filter: file => file.name === name });
    return files[name] ? strFromU8(files[name]) : null;
  }
}

/** Teaches the engine's loader archives. Registering again does no harm. */
export function RegisterZipLoader(): void {
  for (const extension of ['zip', 'tif']) {
    registerLoader(extension, async url => new ZipArchive(await load(url, 'binary')));
  }
}
