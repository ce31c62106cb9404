/*
 * Plays the war of the countries through the client in one long run: marching, teams, the chat's
 * way to a city, a siege and a duel for a seat. Helpers tap a text again and again until a wanted
 * text or state appears. The tests build on each other, as the role's teams, country and open
 * views carry over.
 */
import { expect, it } from 'vitest';
import { BUTTON, HERO } from '../content/names';
import { RichTextEvents } from '../src/core/texts/rich_text_events';
import { Node } from '../src/engine';
import { openFunction } from '../src/helpers/ways/functions';
import { Config } from '../src/tables/config';
import { listTexts, see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

/**
 * Both lists follow the countries' numbers from 1, so country 2 has index 1: city 21, 成都.
 */
const CAPITALS = [11, 21, 28];
const NAMES = ['洛阳', '成都', '建业'];
const TESTER = '蒋琬';
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, problems, command } = useClient(stage, TESTER, ['setpass 150', 'zerorefresh 15', 'settime 10:00']);

/** Some taps only close what tells a new player of his country, and of new functions. */
async function tapUntil(isDone: () => boolean, text: string): Promise<void> {
  // Taps at least once, even if the condition already holds.
  do {
    await tap(page, text);
    await page.waitForTimeout(500);
  } while (!isDone());
}
const tapFor = (wanted: string, text: string) => tapUntil(() => listTexts().includes(wanted), text);

it('shows the war, and marches by order', async () => {
  await signIn(page);
  kivra.ViewMgr.showUI('city_scene_sys');
  await see(page, '宗庙');
  globalThis.EnterBat = true;
  kivra.Net.request(Proto_MAP.CountryFight.MsgEnterReq);
  await see(page, '功勋0');
  await see(page, '- 空闲中 -');
  const { country = 1 } = kivra.NewStore.getData('fightWorld');
  await tapFor('太守', NAMES[country - 1]);
  const { next = [] } = Config('countrycity')![CAPITALS[country - 1]];
  // Prefers a neighbouring city of the own camp, and takes the first neighbour if there is none.
  const cityId = next.find(city => kivra.DataMgr.getDataInst('Battle').getCityIsMyCamp(city)) ?? next[0];
  kivra.Net.request(Proto_MAP.CountryFight.MsgMapTeamMoveReq, { uid: 1, cityId });
  await see(page, '- 行军中 -');
});

it('fills teams, and opens boxes of exploits', async () => {
  const war = () => kivra.NewStore.getData('fightWorld');
  // Counts the places of one team that hold a card; a cardId of 0 is an empty place.
  const heroes = () => war().ownteamlist?.[1].list?.filter(({ cardId }) => cardId).length;
  for (const line of [`addcard ${HERO.zhaoYun}`, 'warteams', 'warexploits 60']) await command(line);
  await tapFor('赵云', '队伍');
  await tapFor('下阵', '赵云');
  await tapFor('保存', '下阵');
  // Saving is done when the store, not just the view, shows the team empty.
  await tapUntil(() => !heroes(), '保存');
  kivra.ViewMgr.closeUI('fight_groupinfo_sys');
  await tapFor('今日功勋：60', '功勋60');
  await tapUntil(() => war().exploitbox?.join() === '1,2,0,0,0', '50');
  kivra.ViewMgr.closeUI('fight_reward_sys');
});

it('opens from elsewhere, too', async () => {
  kivra.ViewMgr.closeUI('fight_main_sys');
  await see(page, '宗庙');
  openFunction(BUTTON.countryWar);
  await see(page, 'S1 ~ S5');
  expect(problems).toEqual([]);
});

it('brings a city into sight that the chat speaks of, on an open map and on a new one', async () => {
  const { country = 1 } = kivra.NewStore.getData('fightWorld');
  // Neither is the own capital, which has index country - 1: country 1 gives 1 and 2, country 3
  // gives 0 and 1.
  const [here, there] = [country % 3, (country + 1) % 3];
  const events = new Node().addComponent(RichTextEvents);
  events.setCityId(CAPITALS[here]);
  events.clickCity();
  await see(page, NAMES[here]);
  // With the map closed, the second jump has to open a new one.
  kivra.ViewMgr.closeUI('fight_main_sys');
  await see(page, '宗庙');
  events.setCityId(CAPITALS[there]);
  events.clickCity();
  await see(page, NAMES[there]);
  // Three seconds on, the map must still stand at the second city and not have moved elsewhere.
  await page.waitForTimeout(3000);
  expect(listTexts()).toContain(NAMES[there]);
  expect(listTexts()).not.toContain(NAMES[here]);
});

it('offers to watch a siege that begins while the buttons of its city are open', async () => {
  const { country = 1 } = kivra.NewStore.getData('fightWorld');
  const there = (country + 1) % 3;
  await tapFor('太守', NAMES[there]);
  // Shows that the button comes with the siege and was not there before.
  expect(listTexts()).not.toContain('观战');
  await command(`warsiege ${CAPITALS[there]}`);
  await see(page, '观战');
});

it('fights for the seat of a city, and shows the battles again', async () => {
  await command('addcard 0');
  await command('warteams');
  const isOpen = (name: string) => () => !!kivra.ViewMgr.isUIExit(name);
  kivra.ViewMgr.showUI('fight_protect_sys', null, 0, { cityId: kivra.DataMgr.getDataInst('Battle').getMainCity()! });
  await tapUntil(isOpen('fight_bat_sys'), '挑战');
  while (!isOpen('fight_proresult_sys')()) {
    kivra.SkillMgr.showFightEnd();
    await page.waitForTimeout(1000);
  }
  await tapUntil(() => !isOpen('fight_bat_sys')(), '点击空白处关闭');
  await tapFor('详情', '战报');
  await tapFor('回放', '详情');
  // The replay runs in the same view as the duel, which was closed above, so its being open again
  // proves the replay.
  await tapUntil(isOpen('fight_bat_sys'), '回放');
  await see(page, '速度');
  expect(problems).toEqual([]);
});
