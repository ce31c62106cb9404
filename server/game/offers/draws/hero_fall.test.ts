/*
 * Follows one role through the hero draws by real requests: the free draw, the card, gold, the
 * chosen hero and the milestones. The first test goes step by step, and its numbers build on one
 * another, so a draw added early shifts the later counts. The second makes many draws and compares
 * the shares with the text for players.
 */
import { expect, test } from 'vitest';
import { ACTIVITY, HERO, ITEM } from '../../../../content/names';
import { refused } from '../../../../test/role';
import { useWorld } from '../../../../test/world';
import { table } from '../../../world/tables';
import { proto } from '../../protocol';
import { ErrorId } from '../../refusal';

const { Activity } = proto;
const [ONCE, TEN_TIMES] = [13, 14];

const stage = useWorld({ testers: ['董卓'], seed: 7 });

test('a free hero each day, then cards and gold; the chosen one comes for sure in time', async () => {
  const role = await stage.startRole('董卓');
  await role.command('setpass 90');
  const draw = (id: number) => role.ask(Activity.MsgDrawHeroReq, { id });
  const choose = (id: number) => role.ask(Activity.MsgUpdateBitRwdReq, { id });
  expect(await draw(ONCE)).toEqual(refused(ErrorId.Over));
  await role.command(`activity ${ACTIVITY.heroFall} 3`);
  // Too little for a paid draw, so that after the free one and the single card nothing is left to
  // draw with.
  await role.command('roledata gold 100');
  await role.command(`additem ${ITEM.heroCard} 1`);
  // The day's free draw goes before the card, which is still there, hence `free: 1`. One miss of
  // 80 leaves 79.
  expect(await draw(ONCE)).toMatchObject({
    MsgUpdateCardBagRsp: { opt: 1, list: [{}] },
    MsgDrawHeroInfoRsp: { times: 1, free: 1, count: 79 },
  });
  expect(await draw(ONCE)).toMatchObject({ MsgDrawHeroInfoRsp: { times: 2, free: 0 } });
  for (const id of [ONCE, TEN_TIMES]) expect(await draw(id)).toEqual(refused(ErrorId.TooPoor));
  expect(await draw(1)).toEqual(refused(ErrorId.Missing));

  expect(await choose(HERO.lvBu)).toEqual(refused(ErrorId.Missing));
  // Two misses so far, 240 - 2; the draws refused above have not counted.
  expect(await choose(HERO.zhugeLiang)).toMatchObject({ MsgDrawHeroInfoRsp: { bitRwd: HERO.zhugeLiang, count: 238 } });
  // The misses stay when the choice changes, and only the limit differs: 80 - 2.
  expect(await choose(HERO.zhouYu)).toMatchObject({ MsgDrawHeroInfoRsp: { bitRwd: HERO.zhouYu, count: 78 } });
  await role.command('roledata gold 15000');
  const heroes: number[] = [];
  // Eighty draws are more than the 78 that were left, so the chosen hero must come.
  for (let times = 0; times < 8; times++) {
    const { MsgUpdateCardBagRsp } = await draw(TEN_TIMES);
    heroes.push(...MsgUpdateCardBagRsp!.list!.map(({ id = 0 }) => id));
  }
  expect(heroes).toContain(HERO.zhouYu);

  const claim = (pos: number) => role.ask(Activity.MsgDrawHeroRwdReq, { pos });
  expect(await claim(3)).toMatchObject({ MsgDrawHeroRwdRsp: { rwdStatus: [{}, {}, { key: 3, status: 2 }, {}, {}] } });
  // Already claimed, not reached with 82 draws as it needs 100, and beyond the five milestones.
  for (const pos of [3, 4, 6]) expect(await claim(pos)).toEqual(refused(ErrorId.NoReward));
  await role.command('zerorefresh 1');
  // A new day gives the free draw back, while the season's count of 2 + 80 stays.
  expect(await role.ask(Activity.MsgDrawHeroInfoReq)).toMatchObject({ MsgDrawHeroInfoRsp: { free: 1, times: 82 } });
});

test('heroes come as often as the player is told', async () => {
  const role = await stage.startRole('董卓');
  await role.command('setpass 90');
  await role.command(`activity ${ACTIVITY.heroFall} 3`);
  await role.command('roledata gold 300000');
  const counts: Record<number, number> = {};
  for (let times = 0; times < 200; times++) {
    const { MsgUpdateCardBagRsp } = await role.ask(Activity.MsgDrawHeroReq, { id: TEN_TIMES });
    for (const { id = 0 } of MsgUpdateCardBagRsp!.list!) {
      const quality = table('card')[id].quality!;
      counts[quality] = (counts[quality] ?? 0) + 1;
    }
  }
  const [orange, purple] = [...table('i18n')[1002556].value!.matchAll(/([\d.]+)%/g)].map(([, told]) => Number(told));
  // Of 2000 draws, 20 make one percent.
  expect(Math.abs(counts[5] / 20 - orange)).toBeLessThan(2.5);
  expect(Math.abs(counts[4] / 20 - purple)).toBeLessThan(4);
  // One at least in every 80 draws makes 25 in 2000, whatever the dice say.
  expect(counts[6]).toBeGreaterThanOrEqual(25);
});
