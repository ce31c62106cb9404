// A received batch of messages through decoding, reducers and listeners, beside bare decoding of the same bytes.

import protobuf from 'protobufjs';
import file from '../../../content/made/ProtoMap.json';
import { ITEM } from '../../../content/names';
import { Codec, packFrame, type Schema } from '../../../content/schema/wire';
import type { Event } from '../../../src/global/events';
import { Net } from '../../../src/mgrs/net/net';
import { RduLists } from '../../../src/newReducer';
import { NewStore } from '../../../src/newStore';
import '../../../src/global';
import { tell } from './limit';

const MESSAGES = 100;
const BATCHES = 20;
const ROUNDS = 200;
const LIMIT = 1.3;

/**
 * Both entries of the bag message below share this one record and differ only in `opt`.
 */
const item = { uid: 90001, id: ITEM.rankPill, count: 3, cardPos: 0, equipIndex: 0, type: 'PROP' };
const samples: [name: string, record: object][] = [
  [
    'Role.MsgRoleAttrUpdate',
    {
      data: [
        { name: 'coin', value: '128000' },
        { name: 'addcoin', value: '320' },
      ],
    },
  ],
  [
    'Bag.MsgMapBagItemDataUpdate',
    {
      list: [
        { opt: 2, item },
        { opt: 1, item },
      ],
    },
  ],
  ['Task.MsgTaskUpdate', { list: [{ opt: 2, data: { id: 20014, value: 3 } }] }],
  ['Count.MsgCountUpdate', { data: { type: 5, today: 2, todayall: 3, buy: 0 } }],
  ['Chat.MsgPMUpdate', { roleId: 70012, name: '白马听风', msg: '军团战还差两人，速来！' }],
];

const codec = new Codec(file.schema as Schema);
const ids = file.protoMap as Record<string, Record<string, { id: number }>>;
/**
 * Goes round the samples: with five of them each comes 20 times in 100 messages, and message 7 is
 * `samples[2]`.
 */
const members = Array.from({ length: MESSAGES }, (_, i) => samples[i % samples.length]);
const idOf = (name: string) => ids[name.split('.')[0]][name.split('.')[1]].id;
/**
 * Two lists side by side: entry i of `head` holds the id that tells how entry i of `data` is to be
 * decoded. Both are made from `members`, which keeps them in step.
 */
const body = codec.encode('Head.MsgBatch', {
  head: members.map(([name]) => codec.encode('Head.Msghead', { protoId: idOf(name) })),
  data: members.map(([name, record]) => codec.encode(name, record)),
});
const frame = packFrame(codec.encode('Head.Msghead', { protoId: 0 }), body);

/**
 * Looks up all types beforehand, so that the returned function spends its time on decoding alone.
 * It starts from `body`, without the outer frame, and throws the results away.
 */
function bareDecoder(): () => void {
  const root = protobuf.Root.fromJSON(file.schema);
  const types = new Map(samples.map(([name]) => [idOf(name), root.lookupType(name)]));
  const [head, batch] = [root.lookupType('Head.Msghead'), root.lookupType('Head.MsgBatch')];
  return () => {
    const { head: heads, data } = batch.decode(body) as unknown as { head: Uint8Array[]; data: Uint8Array[] };
    heads.forEach((each, i) => {
      // The map has plain numbers as keys, so the decoded id is turned into one before it is
      // looked up.
      types.get(Number((head.decode(each) as unknown as { protoId: number }).protoId))?.decode(data[i]);
    });
  };
}

/** The client's own way, from the socket on. */
function client(): () => void {
  // The instance that `connect` creates is caught here, so that a batch can be handed straight to
  // its `onmessage` without any network. The globals have to be in place before that, or `connect`
  // would not find this class.
  let socket: { onmessage?: (event: object) => void } = {};
  class Socket {
    constructor() {
      socket = this;
    }
  }
  const store = new NewStore();
  const ResMgr = { initJsonData: (use: (content: object) => void) => use(file) };
  Object.assign(globalThis, { WebSocket: Socket, WSS: false, kivra: { NewStore: store, ResMgr } });
  const net = new Net();
  net.registerAllProtoMap(() => {});
  for (const [name] of samples) {
    const [model, message] = name.split('.');
    // Keeps the model's other reducers and puts a plain merge in place of this one: the measure
    // covers the way through the store, not what a particular reducer does.
    RduLists[model] = { ...RduLists[model], [message]: (old: object, fresh: object) => Object.assign(old, fresh) };
    store.addStateLister(() => store.getData('roleInfo'), message as Event);
  }
  net.connect({ url: '' });
  // Hands over the whole buffer beneath `frame`, so the frame has to fill it from the first byte
  // to the last. Every call passes the same buffer.
  return () => socket.onmessage?.({ data: frame.buffer });
}

/**
 * One batch is too short to time well: a measurement covers 20 of them, 2000 messages.
 */
function time(work: () => void): number {
  const begin = performance.now();
  for (let i = 0; i < BATCHES; i++) work();
  return performance.now() - begin;
}

const [bare, own] = [bareDecoder(), client()];
/**
 * Each ratio comes from two runs back to back, so that both meet the same state of the machine.
 * The first 100 of 200 are warm-up.
 */
const ratios = Array.from({ length: ROUNDS }, () => time(own) / time(bare)).slice(ROUNDS / 2);
/**
 * The median, at index 50 of the 100 ratios left, is not moved by a few disturbed rounds.
 */
const middle = ratios.sort((a, b) => a - b)[ratios.length >> 1];
tell(`batch of ${MESSAGES} messages, of bare decoding`, middle, LIMIT);
