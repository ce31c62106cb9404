import { ZipArchive } from './zip_loader';

/** Only host pages with a `ZipHelper` reach this: they download the archives of the start themselves. */
export async function hostArchive({ download }: NonNullable<typeof ZipHelper>, address: string): Promise<ZipArchive> {
  return new ZipArchive(new Uint8Array(await download(address)));
}
