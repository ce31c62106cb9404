/*
 * Reads a file below a folder and answers with its bytes and a content type chosen by its
 * extension.
 */
import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import type { Answer } from './answer';

/**
 * Keys are in lower case and `extname` keeps the case, so `.JS` is sent as plain bytes.
 */
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
  '.mp3': 'audio/mpeg',
};

/** The file at a path below the folder, or nothing when there is none. */
export async function file(folder: string, path: string): Promise<Answer | undefined> {
  try {
    // `join` resolves `..`, so the caller must pass no path that climbs.
    const body = await readFile(join(folder, path));
    return { body, type: TYPES[extname(path)] ?? 'application/octet-stream' };
  } catch (error) {
    // Folders and overlong names count as not found too; other failures are thrown on.
    if (['ENOENT', 'EISDIR', 'ENOTDIR', 'ENAMETOOLONG'].includes((error as NodeJS.ErrnoException).code ?? '')) return;
    throw error;
  }
}
