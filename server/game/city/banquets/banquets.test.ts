import { beforeAll, expect, test } from 'vitest';
import { CURRENCY, HERO, ITEM } from '../../../../content/names';
import { DAY, HOUR, MINUTE, SECOND, WEEK } from '../../../../content/rules/time';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Banquet, Chat } = proto;
const [SMALL, GRAND] = [1, 2];

const stage = useWorld({ testers: ['孟德', '玄德'] });
let host: Role;
let guest: Role;

beforeAll(async () => {
  [host, guest] = [await stage.startRole('孟德'), await stage.startRole('玄德')];
  for (const role of [host, guest]) {
    await role.command('setpass 134');
    await role.command(`additem ${ITEM.invitation} 7`);
    await role.command('addcard 0');
  }
});

const held = async () => (await guest.ask(Banquet.MsgBanquetInfoReq)).MsgBanquetInfoRsp!.list!;
const later = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + seconds * SECOND);
const heroes = async () => (await guest.ask(proto.Bag.MsgBagDataReq)).MsgBagDataRsp!.cardBag!;
const uidOf = async (card: number) => (await heroes()).find(({ id }) => id === card)!.uid;
const letters = (role: Role) => role.letters('宴会犒赏');

test('a banquet is advertised, visited, and pays host and guest in the end, also after weeks', async () => {
  expect(await host.ask(Banquet.MsgHoldBanquetReq, { id: GRAND })).toEqual(refused(ErrorId.TooPoor));
  const begun = await host.ask(Banquet.MsgHoldBanquetReq, { id: SMALL });
  expect(begun.MsgUpdataBanquetRsp).toEqual({ type: SMALL });
  const { key, roleId } = (await held()).find(({ roleName }) => roleName === '孟德')!;

  const share = { channel: 1, key, msg: '<b>来</b>' };
  expect(await guest.ask(Chat.MsgSendWorldChatReq, share)).toEqual(refused(ErrorId.Over));
  expect(await host.ask(Chat.MsgSendWorldChatReq, share)).toMatchObject({
    MsgWorldChatUpdate: { msgList: [{ roleId, msg: { key, txtId: 1002352 } }] },
  });

  const uid = await uidOf(HERO.ownSpear);
  const visit = { key, uid };
  expect(await host.ask(Banquet.MsgUpdataBanquetReq, visit)).toHaveProperty('MsgError');
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, { key, uid: await uidOf(HERO.ganNing) })).toHaveProperty(
    'MsgError',
  );
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, visit)).toMatchObject({
    MsgUpdataBanquetRsp: { type: SMALL, list: [{ roleName: '玄德', uid, id: HERO.ownSpear }] },
  });
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, { key, uid: await uidOf(HERO.zhangFei) })).toEqual(
    refused(ErrorId.Busy),
  );
  const others = (await held()).filter(each => each.key !== key && (each.roleList ?? []).length < 4);
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, { key: others[0].key, uid })).toEqual(refused(ErrorId.Busy));

  later(30 * MINUTE);
  expect((await held()).find(each => each.key === key)!.roleList).toHaveLength(4);
  later(3 * WEEK);
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, visit)).toMatchObject(refused(ErrorId.Over));
  expect(await letters(host)).toMatchObject([{ attach: [{ id: CURRENCY.prestige, count: 25 }] }]);
  expect(await letters(guest)).toMatchObject([{ attach: [{ id: CURRENCY.prestige, count: 8 }] }]);
  const { MsgBanquetLogRsp } = await guest.ask(Banquet.MsgBanquetLogReq);
  expect(MsgBanquetLogRsp!.list).toMatchObject([{ status: 1, type: SMALL, list: [{ roleName: '玄德' }, {}, {}, {}] }]);
});

test('six banquets a day are held, and as many visited', async () => {
  const orange = (await heroes()).filter(({ id }) => table('card')[id].quality === 5).map(({ uid }) => uid);
  for (let count = 0; count < 6; count++) {
    expect(await host.ask(Banquet.MsgHoldBanquetReq, { id: SMALL })).not.toHaveProperty('MsgError');
  }
  expect(await host.ask(Banquet.MsgHoldBanquetReq, { id: SMALL })).toEqual(refused(ErrorId.UsedUp));
  const all = await held();
  const [own, others] = [true, false].map(isOwn => all.filter(({ roleName }) => (roleName === '孟德') === isOwn));
  for (const [place, { key }] of own.entries()) {
    const visit = await guest.ask(Banquet.MsgUpdataBanquetReq, { key, uid: orange[place] });
    expect(visit).toHaveProperty('MsgUpdataBanquetRsp');
  }
  const free = others.find(({ roleList = [] }) => roleList.length < 4)!;
  expect(await guest.ask(Banquet.MsgUpdataBanquetReq, { key: free.key, uid: orange[6] })).toEqual(
    refused(ErrorId.UsedUp),
  );
  later(DAY);
  expect([(await letters(host)).length, (await letters(guest)).length]).toEqual([7, 7]);
  await host.command(`additem ${ITEM.invitation} 1`);
  expect(await host.ask(Banquet.MsgHoldBanquetReq, { id: SMALL })).not.toHaveProperty('MsgError');
});

test('at any hour the world gives banquets, and some of them have a seat left', async () => {
  for (let visit = 0; visit < 12; visit++) {
    const list = (await held()).filter(({ roleName }) => roleName !== '孟德');
    expect(list.length).toBeGreaterThanOrEqual(4);
    expect(list.length).toBeLessThanOrEqual(8);
    expect(new Set(list.map(({ roleId }) => roleId)).size).toBe(list.length);
    expect(list.some(({ type, roleList = [] }) => roleList.length < 4 * type!)).toBe(true);
    later(7 * HOUR);
  }
});
