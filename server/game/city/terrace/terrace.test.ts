/*
 * Plays two testers through the terrace by messages: a painting ended early for gold, guidance
 * between the two, a month in which nobody acts, and guidance of the world's own people. All tests
 * share one world, its clock and both roles, so they build on each other and have to run in order.
 * The third, for example, collects the painting that the second began.
 */
import { beforeAll, expect, test } from 'vitest';
import { CURRENCY, ITEM } from '../../../../content/names';
import { DAY, HOUR, MINUTE } from '../../../../content/rules/time';
import { type Role, refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { TongQueTan } = proto;
const [SMALL, BEST] = [1, 4];

const stage = useWorld({ testers: ['仲宣', '孔璋'] });
let role: Role;
let friend: Role;

/**
 * MINUTE, HOUR and DAY count seconds while the clock is set in milliseconds, hence the factor.
 */
const pass = (seconds: number) => stage.world.clock.set(stage.world.clock.now() + 1000 * seconds);
const info = async (player = role) => (await player.ask(TongQueTan.MsgTongQueInfoReq)).MsgTongQueInfoRsp!;
const logOf = async (player: Role) => (await player.ask(TongQueTan.MsgCheckTongLogReq)).MsgCheckTongLogRsp!;
const lastMail = async (player: Role) => (await player.letters()).at(-1);
const collect = () => role.ask(TongQueTan.MsgGeTongRewardReq);

beforeAll(async () => {
  [role, friend] = [await stage.startRole('仲宣'), await stage.startRole('孔璋')];
  await role.command('additem 1 1000');
  // The friend gets past the opening here already, but the role does not, because the first test
  // still needs somebody for whom the terrace is closed.
  await friend.command('setpass 80');
});

test('a painting is made, ended early for gold, and paid once', async () => {
  const paint = (id: number) => role.ask(TongQueTan.MsgTongPaintReq, { id });
  expect(await paint(BEST)).toEqual(refused(ErrorId.Closed));
  await role.command('setpass 80');
  expect(await paint(5)).toEqual(refused(ErrorId.Missing));
  expect(await paint(BEST)).toMatchObject({
    MsgUpdateTongRsp: { list: [{ id: BEST, name: '仲宣' }] },
    MsgCountUpdate: { data: { type: 16, today: 1 } },
    MsgRoleAttrUpdate: { data: [{ name: 'gold', value: '1140' }] },
  });
  expect(await paint(SMALL)).toEqual(refused(ErrorId.Busy));
  // The painting has an id but its end is still ahead, and there is no reward before that.
  expect(await collect()).toEqual(refused(ErrorId.NoReward));
  expect(await role.ask(TongQueTan.MsgDriveAwayReq)).toEqual(refused(ErrorId.Gone));
  // This works because the painting has just begun: more than half of its time must be left. It
  // sets the end to the present second, which makes the reward due at once.
  await role.ask(TongQueTan.MsgTongQuickReq);
  const reward = [
    { id: CURRENCY.terraceCoin, count: 240 },
    { id: ITEM.pigment, count: 16 },
    { id: ITEM.paintingSilk, count: 4 },
  ];
  expect(await collect()).toMatchObject({ MsgRewardUpdate: { list: reward } });
  expect(await collect()).toEqual(refused(ErrorId.NoReward));
});

test('a friend guides it, is driven away, and both get their share', async () => {
  await role.ask(TongQueTan.MsgTongPaintReq, { id: SMALL });
  const { tarList = [] } = await info(friend);
  // Places are counted from 1 in requests. A name that is not found gives 0, which would be
  // refused as Gone.
  const pos = 1 + tarList.findIndex(({ name }) => name === '仲宣');
  const guide = () => friend.ask(TongQueTan.MsgTongGuideReq, { pos });
  // Has to be set up before the guiding: the painter is told by a message pushed to them, not by
  // an answer to a request of their own.
  const told = role.next();
  expect(await guide()).toMatchObject({ MsgTongGuideRsp: { pos, paintNum: 2 }, MsgCountUpdate: {} });
  expect(await told).toMatchObject({ MsgUpdateTongRsp: { list: [{ curRob: [{}] }] } });
  // The friend still stands at the painting, so it is not free for a second guidance.
  expect(await guide()).toEqual(refused(ErrorId.Gone));

  pass(15 * MINUTE);
  const { MsgUpdateTongRsp } = await role.ask(TongQueTan.MsgDriveAwayReq);
  expect(MsgUpdateTongRsp!.list![0]).toMatchObject({ robList: [{ name: '孔璋', time: 15 * MINUTE }] });
  expect(await lastMail(friend)).toMatchObject({
    titleStr: '铜雀台润笔',
    attach: [{ id: CURRENCY.terraceCoin, count: 3 }],
  });
  expect((await logOf(friend)).log).toMatchObject([{ type: 1, rate: 600, tongName: '仲宣' }]);
});

test('weeks pass: one of the world comes by, the painting waits, and others go on with theirs', async () => {
  pass(HOUR);
  // At least half of the painting's time has gone by now, so gold can no longer end it.
  expect(await role.ask(TongQueTan.MsgTongQuickReq)).toMatchObject(refused(ErrorId.Unmet));
  pass(30 * DAY);
  const { tongPaint: [own] = [], tarList = [] } = await info();
  // After the friend, one of the world's people has guided the painting for ten minutes and left
  // without being driven away, so `curRob` is gone.
  expect(own).toMatchObject({ id: SMALL, robList: [{ name: '孔璋' }, { time: 10 * MINUTE }] });
  expect(own).not.toHaveProperty('curRob');
  expect(tarList).toHaveLength(8);
  expect(await collect()).toMatchObject({
    MsgRewardUpdate: {
      list: [
        { id: CURRENCY.terraceCoin, count: 45 },
        { id: ITEM.pigment, count: 1 },
      ],
    },
  });
  const { log, serLog = [] } = await logOf(role);
  // The rate adds up both shares: 600 for the friend, as in the log above, and therefore 300 for
  // the visitor.
  expect(log).toMatchObject([{ rate: 900, otherName: expect.stringMatching('孔璋、.+') }]);
  expect(serLog).toHaveLength(30);
});

test('the world’s people are guided to the end, and guide each other', async () => {
  const { tarList = [] } = await info();
  // Looks for a painting that goes on for more than an hour, has had fewer than two guides and has
  // none now, so that it cannot end before the guidance does.
  const end = stage.world.clock.seconds() + HOUR;
  const place = tarList.findIndex(({ id, expired, robList = [], curRob }) => {
    return id < BEST && expired > end && robList.length < 2 && !curRob;
  });
  await role.ask(TongQueTan.MsgTongGuideReq, { pos: 1 + place });
  pass(HOUR / 2);
  // This request keeps the list of painters, so `place` still means the same one.
  // MsgRefreshTongReq would choose new painters.
  const { list = [] } = (await role.ask(TongQueTan.MsgOnTimeTongRefreshReq)).MsgOnTimeTongRefreshRsp!;
  expect(list[place].robList?.at(-1)).toEqual({ name: '仲宣', time: HOUR / 2 });
  expect(await lastMail(role)).toHaveProperty('titleStr', '铜雀台润笔');
  const others = list.filter((_, other) => other !== place);
  expect(others.some(({ robList, curRob }) => robList?.length || curRob)).toBe(true);
});
