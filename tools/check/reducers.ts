import { readdirSync } from 'node:fs';
import { basename, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Field } from 'protobufjs';
import { fullName, listMessages, listTypes, type Message, readSchema } from '../content/schema';
import { formOf, readSlices, type SliceFields } from './slices';

const REDUCERS = 'src/newReducers';

/** The reducers that there are: "Model.Message". */
async function readReducers(): Promise<Set<string>> {
  const files = readdirSync(REDUCERS, { recursive: true, encoding: 'utf8' });
  const found = new Set<string>();
  // files of models begin with a capital
  for (const file of files.filter(path => /[\\/][A-Z]\w*\.ts$/.test(path))) {
    const model = basename(file, '.ts');
    const module = await import(pathToFileURL(resolve(REDUCERS, file)).href);
    for (const message of Object.keys(module[model])) found.add(`${model}.${message}`);
  }
  return found;
}

/** Without a reducer a message becomes its slice. Those that bring only a part of it take the rest away. */
export async function reducerFaults(): Promise<string[]> {
  const root = await readSchema();
  return fragments(listMessages(root), await readReducers(), readSlices(listTypes(root)));
}

/** What each message without a reducer would take from its slices. */
export function fragments(messages: Message[], reducers: ReadonlySet<string>, slices: SliceFields): string[] {
  const torn: string[] = [];
  for (const { type, facts } of messages) {
    const name = fullName(type);
    if (reducers.has(name)) continue;
    for (const key of facts.DataKey?.split(',') ?? []) {
      const lost = slices.get(key)?.filter(([name, form]) => !holds(type.fields[name], form)) ?? [
        ['all that is in it'],
      ];
      if (!lost.length) continue;
      torn.push(
        `${REDUCERS}: ${name} needs a reducer, else ${key} would lose ${lost.map(([field]) => field).join(', ')}`,
      );
    }
  }
  return torn;
}

const holds = (field: Field | undefined, form?: string) => !!field && (!form || formOf(field) === form);
