// Strangers flood the world at an address: each connects, sends two frames as full as they may be, and connects anew.
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { frame, pack, proto } from '../../../server/game/protocol';
import { connect } from '../../../test/link';

const [url] = process.argv.slice(2);
const STRANGERS = 20;
/** In milliseconds. */
const TIME = 120_000;
const PAUSE = 20;
/** Nobody answers what only players may ask for, but each has to be read and refused. */
const FRAME = frame(Array(300).fill(pack(proto.Bag.MsgBagDataReq, { roleId: 0 })));

async function flood(): Promise<void> {
  while (performance.now() < TIME) {
    const socket = await connect({ url });
    for (let sent = 0; sent < 2; sent++) socket.send(FRAME);
    await sleep(PAUSE);
    socket.terminate();
    await once(socket, 'close');
  }
}

await Promise.all(Array.from({ length: STRANGERS }, flood));
