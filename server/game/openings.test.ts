import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { ask, enter } from '../../test/link';
import { createWorld, type World } from '../world/world';
import { pack, proto } from './protocol';
import { ErrorId } from './refusal';

const ROLE = { roleId: 42, account: 'zhaoyun', serverId: 1, name: '子龙', job: 1, sex: 1 };
const TIMES = { created: 0, lastlogin: 0, lastlogout: 0 };
const [DUNGEONS, LEGION] = [1030, 1039];

let world: World;
let dataDir: string;

afterEach(async () => {
  world.close();
  await rm(dataDir, { recursive: true });
});

async function play(stage: number) {
  dataDir = await mkdtemp(join(tmpdir(), 'world-'));
  await mkdir(join(dataDir, 'roles'));
  const parts = { campaign: { passLv: stage, claimed: [] }, purse: { gold: 100 } };
  await writeFile(join(dataDir, 'roles/42.json'), JSON.stringify({ ...ROLE, ...TIMES, parts }));
  world = await createWorld({ dataDir });
  return enter(world, ROLE.account);
}

const gift = (id: number) => pack(proto.OpenFunction.MsgGetRewardReq, { id });

test('an open function brings its gift once', async () => {
  const { socket } = await play(10);
  const refusal = ['MsgError', { errorId: ErrorId.NoReward }];
  expect(await ask(socket, gift(LEGION), gift(DUNGEONS), gift(DUNGEONS))).toEqual([
    refusal,
    ['MsgRoleAttrUpdate', { data: [{ name: 'gold', value: '120' }] }],
    ['MsgMapBagItemDataUpdate', { list: [expect.objectContaining({ item: expect.objectContaining({ id: 1002 }) })] }],
    ['MsgGetRewardRsp', { reward: DUNGEONS }],
    ['MsgRewardInfoRsp', { list: [DUNGEONS] }],
    refusal,
  ]);
  const { heard } = await enter(world, ROLE.account);
  expect(heard).toContainEqual(['MsgRewardInfoRsp', { list: [DUNGEONS] }]);
});
