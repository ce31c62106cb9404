import { beforeAll, expect, it } from 'vitest';
import { BUTTON } from '../content/names';
import { strengthen } from '../server/game/heroes/strength';
import { proto } from '../server/game/protocol';
import { openFunction } from '../src/helpers/ways/functions';
import { lookFor, see, signIn, tap } from '../tools/player';
import { MIGHT } from './might';
import { useClient } from './page';
import { useWorld } from './world';

const [HERO, RIVAL] = ['甘宁', '凌统'];
const stage = useWorld({ testers: [HERO, RIVAL] });

strengthen(({ name }) => (name === HERO ? MIGHT : []));

/** Both are of different legions, and the rival is in the last city. */
beforeAll(async () => {
  for (const [place, name] of [HERO, RIVAL].entries()) {
    const role = await stage.startRole(name);
    await role.command('setpass 200');
    await role.ask(proto.Alliance.MsgJoinAllianceReq, { allianceId: 1 + place });
    if (name === RIVAL) await role.ask(proto.AllianceOreWar.MsgEnterOreCityReq, { id: 9 });
    role.leave();
  }
  Object.assign(globalThis, { CloseAgreement: true });
});
const { page, problems } = useClient(stage, HERO);

const profit = () => kivra.NewStore.getData('MsgOreCityInfo').roleData?.[0]?.getGlod;

it('leads into a city, where a member of another legion is driven away, and home with the gold', async () => {
  await signIn(page);
  openFunction(BUTTON.legion);
  await see(page, '宣言');
  await lookFor(page, '矿战');
  await tap(page, '矿战');
  await tap(page, '永昌');
  await tap(page, '进入');
  await see(page, '驻守中');
  await see(page, RIVAL);
  // the rival came last before the player, whom nobody can attack
  await tap(page, '×5');
  await see(page, '0/100');
  await see(page, '60/100');
  kivra.ViewMgr.closeUI('legion_minlog_sys');
  kivra.ViewMgr.closeUI('legion_mindetail_sys');

  kivra.Net.request(Proto_MAP.System.MsgGmReq, { gmcmd: 'settime 23:50' });
  await page.waitForFunction(profit);
  await tap(page, '永昌');
  // who has been driven away meanwhile fetches it in the city, all others on the map
  while (profit()) {
    await tap(page, '领取');
    await page.waitForTimeout(1000);
  }
  expect(problems).toEqual([]);
});
