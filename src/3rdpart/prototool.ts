import type { Descriptor, ProtoMap } from '../../content/made/messages';
import { Codec, type Schema } from '../../content/schema/wire';

type Message = Record<string, unknown>;

/** What a protocol map file holds. */
export interface ProtoMapFile {
  readonly protoMap: ProtoMap;
  /** Every message's fields. */
  readonly schema: Schema;
}

class ParsedMessage {
  constructor(
    readonly data: Message,
    private readonly fullName: string,
  ) {}

  /** The message's name without its model. */
  get protoType(): string {
    return this.fullName.slice(this.fullName.indexOf('.') + 1);
  }
}

/** Turns records into message bytes by full message name, and back; built anew from the schema at each start. */
export class ProtoTool {
  private codec: Codec | undefined;

  /** Installs a downloaded map: `fullNames` gets id → full name, the store its tables. */
  loadJsonFinish(callback: () => void, fullNames: Record<number, string>, file: ProtoMapFile): void {
    globalThis.Proto_MAP = file.protoMap;
    this.codec = new Codec(file.schema);
    const models: Record<number, string> = {};
    const names: Record<number, string> = {};
    const dataKeys: Record<number, string | undefined> = {};
    for (const [model, messages] of Object.entries(file.protoMap)) {
      for (const [name, { id, DataKey }] of Object.entries<Descriptor>(messages)) {
        fullNames[id] = `${model}.${name}`;
        models[id] = model;
        names[id] = name;
        dataKeys[id] = DataKey;
      }
    }
    kivra.NewStore.initStore(models, names, dataKeys);
    callback();
  }

  createProtoBuf(name: string, record: object): Uint8Array {
    return this.loaded.encode(name, record);
  }

  parseProtoBuf(name: string, bytes: Uint8Array): ParsedMessage {
    return new ParsedMessage(this.loaded.decode(name, bytes), name);
  }

  getMessageData(message: ParsedMessage): Message {
    return message.data;
  }

  private get loaded(): Codec {
    if (!this.codec) throw new Error('the message schema has not been loaded');
    return this.codec;
  }
}
