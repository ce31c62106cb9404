import { expect, test } from 'vitest';
import { type Role, refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { table } from '../../world/tables';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const stage = useWorld({ testers: ['鲁肃'] });
const [COIN_BAG, GEAR_CHOICE, LEVEL_PACK, TOKENS, HERO] = [2006, 2015, 2002, 20118, 10118];
const [COIN, FIRST_BLADE] = [4, 31401];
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

  expect(await use(COIN_BAG, 2)).toMatchObject({
    MsgMapBagItemDataUpdate: { list: [{ opt: 2, item: { id: COIN_BAG, count: -2 } }] },
    MsgUseMapBagItemRsp: { list: [{ id: COIN, count: 20_000 }] },
  });
  const refusals = [
    [await use(COIN_BAG, 2), ErrorId.TooPoor],
    [await use(COIN_BAG, -1), ErrorId.Unmet],
    [await use(GEAR_CHOICE), ErrorId.Unmet],
    [await use(GEAR_CHOICE, 1, ['5']), ErrorId.Unmet],
    [await use(LEVEL_PACK), ErrorId.LowLevel],
    [await use(TOKENS), ErrorId.Unmet],
    [await use(HERO), ErrorId.Missing],
  ] as const;
  for (const [told, errorId] of refusals) expect(told).toEqual(refused(errorId));

  expect(await use(GEAR_CHOICE, 1, ['2'])).toMatchObject({ MsgUpdateEquipBagRsp: { list: [{ id: FIRST_BLADE + 1 }] } });
  const compose = () => role.ask(proto.Bag.MsgComposeReq, { itemId: TOKENS });
  expect(await compose()).toMatchObject({
    MsgUpdateCardBagRsp: { list: [{ id: HERO }] },
    MsgRewardUpdate: { list: [{ id: HERO, count: 1 }] },
  });
  expect(await compose()).toEqual(refused(ErrorId.TooPoor));
  role.leave();
});
