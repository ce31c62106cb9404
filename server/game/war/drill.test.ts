import { expect, test } from 'vitest';
import { ITEM } from '../../../content/names';
import { MIGHT } from '../../../test/might';
import { useWorld } from '../../../test/world';
import { strengthen } from '../heroes/strength';
import { proto } from '../protocol';

const { Bag, Drill } = proto;

const stage = useWorld({ testers: ['仲达'] });
let isStrong = false;
strengthen(() => (isStrong ? MIGHT : []));

test('a drill is walked cell by cell to its last boss, and swept from then on', async () => {
  const role = await stage.startRole('仲达');
  const run = (gridId: number) => role.ask(Drill.MsgDrillRunReq, { gridId });
  const fight = (gridId: number) => role.ask(Drill.MsgDrillBattleReq, { gridId });
  expect(await run(2)).toHaveProperty('MsgError');
  await role.command('setpass 110');

  expect(await run(5)).toHaveProperty('MsgError');
  expect(await run(3)).toMatchObject({
    MsgMapBagItemDataUpdate: { list: [{ item: { id: ITEM.trainingTally, count: 1 } }] },
    MsgCountUpdate: { data: { type: 19, today: 29 } },
    MsgDrillInfoRsp: { drill: 0, step: [{ gridId: 1 }, { gridId: 3, use: true }], multiple: 1 },
  });
  await run(1);
  expect(await run(3)).not.toHaveProperty('MsgMapBagItemDataUpdate');

  expect(await fight(6)).toHaveProperty('MsgError');
  await run(6);
  expect(await fight(6)).toMatchObject({ MsgBattleRsp: { type: 17, result: 1 } });
  isStrong = true;
  expect(await fight(6)).toMatchObject({
    MsgBattleRsp: { result: 2 },
    MsgDrillInfoRsp: { step: [{}, {}, { gridId: 6, use: true, res: 2 }] },
  });
  expect(await fight(6)).toHaveProperty('MsgError');

  const sweep = (id: number) => role.ask(Drill.MsgDrillMopUpReq, { id });
  expect(await sweep(1)).toHaveProperty('MsgError');
  for (const gridId of [9, 13, 18, 21, 24, 25]) await run(gridId);
  expect(await fight(25)).toMatchObject({ MsgDrillInfoRsp: { drill: 1, step: [{ gridId: 1, use: true, res: 0 }] } });

  // ten moves are gone: a sweep takes 25
  expect(await sweep(1)).toHaveProperty('MsgError');
  await role.command(`additem ${ITEM.drillOrder} 1`);
  const { MsgBagDataRsp } = await role.ask(Bag.MsgBagDataReq);
  const id = MsgBagDataRsp?.mapBag?.find(item => item.id === ITEM.drillOrder)?.uid;
  await role.ask(Bag.MsgUseMapBagItemReq, { list: [{ id }] });
  expect(await sweep(2)).toHaveProperty('MsgError');
  expect(await sweep(1)).toMatchObject({
    MsgMapBagItemDataUpdate: { list: [{ item: { id: ITEM.trainingTally, count: 21 } }] },
    MsgMopUpRsp: { id: 1, multiple: 1 },
    MsgCountUpdate: { data: { today: 0 } },
  });
});
