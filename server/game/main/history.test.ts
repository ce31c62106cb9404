import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import type { Common } from '../../../content/made/messages';
import { Battles } from '../../world/battles';
import { Disk } from '../../world/disk/disk';
import { handlerOf } from '../answers';
import type { Player } from '../player';
import { proto } from '../protocol';
import './history';

const [ATTACKER, DEFENDER, STRANGER] = [1, 2, 3];
const [LOST, WON, ARENA] = [1, 2, 16];

test('whoever was attacked sees his own side, and no other battles take the place of a kept one', async () => {
  const dir = await mkdtemp(join(tmpdir(), 'battles-'));
  const disk = new Disk(dir);
  const battles = new Battles(disk);
  const [guan, zhang] = ['关羽', '张飞'].map(name => [{ name, quality: 5 }]);
  const report = { type: ARENA, result: WON, ownGroup: guan, otherGroup: zhang } as unknown as Common.Report;
  const hisId = battles.keep(report, ATTACKER, DEFENDER);
  for (let count = 0; count < 600; count++) battles.keep({ ...report, type: ARENA + 1 }, ATTACKER);

  const seenBy = (roleId: number) => {
    const seen: object = {};
    const send = (_message: object, fields: object) => Object.assign(seen, fields);
    const player = { realm: { battles }, role: { roleId }, send } as unknown as Player;
    for (const { id } of [proto.History.MsgCheckHistoryReq, proto.History.MsgBattleHisInfoReq]) {
      handlerOf(id)!(player as never, { hisId } as never);
    }
    return seen;
  };
  const asAttacked = { history: { exchange: false, isHistory: true }, name: '关羽', otherName: '张飞', result: WON };
  expect(seenBy(ATTACKER)).toMatchObject(asAttacked);
  expect(seenBy(STRANGER)).toMatchObject(asAttacked);
  expect(seenBy(DEFENDER)).toMatchObject({
    history: { exchange: true },
    name: '张飞',
    otherName: '关羽',
    result: LOST,
  });
  disk.close();
  await rm(dir, { recursive: true });
});
