import { readdir, readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import protobuf, { type INamespace, type Namespace, type Type } from 'protobufjs';

const SCHEMA = 'content/schema';
/** Declares the options, which the parser takes as they come. */
const OPTIONS = 'options.proto';
/** In this edition every single field has explicit presence, so that the descriptor needs no word on it. */
const EDITION = '2023';

interface MessageFacts {
  id: number;
  back?: number;
  btnId?: number;
  DataKey?: string;
}

/** What a function button tells about messages: the ids of the requests that wait for it. */
type Buttons = Record<string, { protoid?: number[] }>;

/** A message with an id. Records that only appear within messages have none. */
export interface Message {
  model: string;
  type: Type;
  facts: MessageFacts;
}

/** Reads every .proto file. The models are the packages. */
export async function readSchema(): Promise<protobuf.Root> {
  const root = new protobuf.Root();
  const all = await readdir(SCHEMA, { recursive: true });
  const files = all
    .filter(file => file.endsWith('.proto') && file !== OPTIONS)
    .sort((one, other) => basename(one).localeCompare(basename(other)));
  const texts = await Promise.all(files.map(file => readFile(join(SCHEMA, file), 'utf8')));
  texts.forEach((text, index) => {
    try {
      parseModel(basename(files[index], '.proto'), text, root);
    } catch (error) {
      throw new Error(`${files[index]}: ${(error as Error).message}`);
    }
  });
  return root.resolveAll() as protobuf.Root;
}

/** Without its head a file would give away all that its messages say. */
export function parseModel(model: string, text: string, root: protobuf.Root): void {
  const { package: named } = protobuf.parse(text, root, { keepCase: true, alternateCommentMode: true });
  if (named !== model) throw new Error(`it begins with syntax = "proto3"; package ${model}; import "options.proto";`);
}

/** Every record of every model. */
export function listTypes(root: Namespace): Type[] {
  return root.nestedArray.flatMap(model => (model as Namespace).nestedArray as Type[]);
}

/** Every message with its facts, in the order of the files. */
export function listMessages(root: Namespace): Message[] {
  const messages = listTypes(root).filter(type => type.getOption('(id)') !== undefined);
  const byId = new Map<number, string>();
  for (const type of messages) {
    const id = type.getOption('(id)');
    const holder = byId.get(id);
    if (holder) {
      const free = nextFree(
        id,
        messages.map(other => other.getOption('(id)')),
      );
      throw new Error(`message id ${id} is used by ${holder} and ${fullName(type)}; ${free} is free`);
    }
    byId.set(id, fullName(type));
  }
  return messages.map(type => ({
    model: type.parent!.name,
    type,
    facts: {
      id: type.getOption('(id)'),
      back: findReply(type, messages)?.getOption('(id)'),
      DataKey: type.getOption('(keys)'),
    },
  }));
}

/** The first number after one that nobody has. */
export function nextFree(number: number, taken: readonly number[]): number {
  return taken.includes(number) ? nextFree(number + 1, taken) : number;
}

/**
 * Gives each request that a button makes when it opens that button, so that the login leaves it out until then. With
 * only one of the two a closed function's data would never come, or come twice.
 */
export function gateRequests(messages: Message[], buttons: Buttons): void {
  const byId = new Map(messages.map(({ facts }) => [facts.id, facts]));
  for (const [btnId, { protoid = [] }] of Object.entries(buttons)) {
    for (const id of protoid) {
      const facts = byId.get(id);
      if (!facts) throw new Error(`buttonsort ${btnId}: no message has the id ${id}`);
      if (facts.btnId) throw new Error(`buttonsort ${btnId}: message ${id} waits for ${facts.btnId} already`);
      facts.btnId = Number(btnId);
    }
  }
}

function findReply(request: Type, messages: Type[]): Type | undefined {
  const back: string | undefined = request.getOption('(back)');
  if (!back) return undefined;
  const named = messages.filter(type => type.name === back || fullName(type) === back);
  const reply = named.length > 1 ? named.find(type => type.parent === request.parent) : named[0];
  if (!reply) {
    throw new Error(`${fullName(request)}: back names ${named.length ? 'several messages' : 'no message'}: ${back}`);
  }
  return reply;
}

export function fullName(type: Type): string {
  return type.fullName.slice(1);
}

/** The protocol map: model, message, facts. */
export function protocolMap(messages: Message[]): Record<string, Record<string, MessageFacts>> {
  const map: Record<string, Record<string, MessageFacts>> = {};
  for (const { model, type, facts } of messages) {
    map[model] ??= {};
    map[model][type.name] = facts;
  }
  return map;
}

/** What a client needs to encode and decode: no options, no comments. */
export function describeSchema(root: Namespace): INamespace {
  const models = (root.nestedArray as Namespace[]).map(model => [model.name, describeTypes(model)]);
  return { nested: Object.fromEntries(models) };
}

function describeTypes(scope: Namespace): INamespace {
  if (!scope.nestedArray.length) return {};
  const types = (scope.nestedArray as Type[]).map(type => {
    const fields = type.fieldsArray.map(({ name, repeated, type, id }) => [
      name,
      { ...(repeated && { rule: 'repeated' }), type, id },
    ]);
    return [type.name, { edition: EDITION, fields: Object.fromEntries(fields), ...describeTypes(type) }];
  });
  return { nested: Object.fromEntries(types) };
}
