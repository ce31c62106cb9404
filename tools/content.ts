import { mkdir, readFile, utimes, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { archive } from './content/archive';
import { messageTypes } from './content/messageTypes';
import { describeSchema, gateRequests, listMessages, protocolMap, readSchema } from './content/schema';
import { readTables, tableCheck } from './content/tables';
import { viewScripts } from './content/views';
import { isNewer } from './stale';

const MADE = 'content/made';
/** What is made of the client's own sources. */
const MADE_OF_CLIENT = 'src/made';
/** Tables that the login screen reads before the others are there. */
const LOGIN_TABLES = ['err', 'randomrolename', 'roleimage'];

/** Makes content/made from the schema, the tables and the drawings, and src/made from the prefabs. Writes only files that changed. */
export async function buildContent(): Promise<void> {
  const begin = new Date();
  const [root, tables] = await Promise.all([readSchema(), readTables()]);
  // reads tables as modules, which would not tell the row at fault
  const { buildAtlas } = await import('./art/atlas');
  const messages = listMessages(root);
  gateRequests(messages, JSON.parse(tables.get('buttonsort')!));
  const schema = describeSchema(root);
  // The client reads this one file, so it brings the schema along.
  const protoMap = JSON.stringify({ protoMap: protocolMap(messages), schema });
  const pack = (names: string[]) => archive(Object.fromEntries(names.map(name => [`${name}.json`, tables.get(name)!])));

  await Promise.all([MADE, MADE_OF_CLIENT].map(folder => mkdir(folder, { recursive: true })));
  await Promise.all([
    write('views.ts', viewScripts(), MADE_OF_CLIENT),
    buildAtlas(),
    write('ProtoMap.json', protoMap),
    write('schema.json', JSON.stringify(schema)),
    write('messages.ts', messageTypes(root, messages)),
    write('tableCheck.ts', tableCheck(tables)),
    write('coma.tif', pack([...tables.keys()])),
    write('comb.tif', pack(LOGIN_TABLES.filter(name => tables.has(name)))),
    write('comp.tif', archive({ 'ProtoMap.json': protoMap, 'schema.json': JSON.stringify(schema) })),
  ]);
  await utimes(MADE, begin, begin);
}

/** Whether anything has changed since then. Of the client only the names of its prefabs count. */
export const isStale = (): boolean => isNewer(['content', 'tools'], MADE) || isNewer(['src'], MADE, true);

async function write(name: string, content: string | Uint8Array, folder = MADE): Promise<void> {
  const path = join(folder, name);
  const bytes = Buffer.from(content as string);
  const old = await readFile(path).catch(() => undefined);
  if (!old?.equals(bytes)) await writeFile(path, bytes);
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) await buildContent();
