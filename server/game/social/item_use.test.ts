/*
 * Tries the use of items through the protocol with one player: packs opened by number, a pack with
 * a choice, a row of refusals, and pieces put together. The steps build on each other, since each
 * works with the bag that the one before has left.
 */
import { expect, test } from 'vitest';
import { CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { table } from '../../world/tables';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['鲁肃'] });
const LEVEL_PACK = 2002;
// A pack of the test's own, added to the shared table, that asks for level 10 of the player's own
// hero.
table('item')[LEVEL_PACK] = { type: 'REWARD', isuse: 1, reward: 2002, effecttype: 'CARDSTART', effectcondition: 10 };

async function uidOf(role: Role, id: number): Promise<number | undefined> {
  const { MsgBagDataRsp } = await role.ask(proto.Bag.MsgBagDataReq);
  return MsgBagDataRsp?.mapBag?.find(item => item.id === id)?.uid;
}

test('packs open by the number, a chosen thing comes alone, and pieces become a whole', async () => {
  const role = await stage.startRole('鲁肃');
  await role.command(`additem ${LEVEL_PACK} 1`);
  const use = async (id: number, count?: number, args?: string[]) =>
    role.ask(proto.Bag.MsgUseMapBagItemReq, { list: [{ id: await uidOf(role, id), count, args }] });

  // The update carries the change, -2, and two bags of 10,000 coins make 20,000.
  expect(await use(ITEM.coinBag, 2)).toMatchObject({
    MsgMapBagItemDataUpdate: { list: [{ opt: 2, item: { id: ITEM.coinBag, count: -2 } }] },
    MsgUseMapBagItemRsp: { list: [{ id: CURRENCY.coin, count: 20_000 }] },
  });
  // The calls run in order and none of them may change the bag. The first is TooPoor, not Missing,
  // so the stack is still found but holds fewer than two. A choice without a place or beyond the
  // last one matches nothing, and the token is there to compose, not to use.
  const refusals = [
    [await use(ITEM.coinBag, 2), ErrorId.TooPoor],
    [await use(ITEM.coinBag, -1), ErrorId.Unmet],
    [await use(ITEM.purpleGearChoice), ErrorId.Unmet],
    [await use(ITEM.purpleGearChoice, 1, ['5']), ErrorId.Unmet],
    [await use(LEVEL_PACK), ErrorId.LowLevel],
    [await use(ITEM.zhangJiaoToken), ErrorId.Unmet],
    [await use(HERO.zhangJiao), ErrorId.Missing],
  ] as const;
  for (const [told, errorId] of refusals) expect(told).toEqual(refused(errorId));

  expect(await use(ITEM.purpleGearChoice, 1, ['2'])).toMatchObject({
    MsgUpdateEquipBagRsp: { list: [{ id: GEAR.tigerHalberd + 1 }] },
  });
  const compose = () => role.ask(proto.Bag.MsgComposeReq, { itemId: ITEM.zhangJiaoToken });
  expect(await compose()).toMatchObject({
    MsgUpdateCardBagRsp: { list: [{ id: HERO.zhangJiao }] },
    MsgRewardUpdate: { list: [{ id: HERO.zhangJiao, count: 1 }] },
  });
  // The first whole has used up the pieces.
  expect(await compose()).toEqual(refused(ErrorId.TooPoor));
  role.leave();
});
