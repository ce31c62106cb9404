/*
 * Plays the war soul and trigram screens of a hero in the client, against a world with its own
 * server. The setup first equips a role on the server by commands, then signs the client in under
 * the same name. The tests share that session and depend on their order: the soul put on by the
 * first is read by the second and rolled anew by the third, which starts from a popup that the
 * first left open. Taps are direct calls of view methods, and `until` waits for the nodes or data
 * that follow.
 */
import { beforeAll, expect, it } from 'vitest';
import { ITEM, VIEW } from '../content/names';
import type { ScriptOf, ViewName } from '../src/global/view_names';
import { openDesignatedUI } from '../src/helpers/ways/navigation';
import { attribute_line } from '../src/kit/values/attribute_list';
import { card_up_unit } from '../src/view/heroes/pick/card_up_unit';
import { card_up2_unit } from '../src/view/heroes/pick/card_up2_unit';
import { card_book_unit } from '../src/view/heroes/souls/card_book_unit';
import { card_formation_sys } from '../src/view/heroes/trigrams/card_formation_sys';
import { pass, signIn, startClient, until } from './client';
import { useWorld } from './world';

const PLAYER = '子龙';
const GOODS = ['36501 1', '36301 2', '1043 40', '1027 100', '50113 1', '1162 10'];
const stage = useWorld({ testers: [PLAYER] });

const ui = <Name extends ViewName>(name: Name) => kivra.ViewMgr.getUIJsByName(name as string) as ScriptOf<Name>;
const heroes = () => kivra.DataMgr.getDataInst('Card');
/**
 * Looked up anew at each call, so that a wait sees what the latest answer has made of the soul.
 */
const soul = () => heroes().getSoulBagData(1)[0];

beforeAll(async () => {
  const role = await stage.startRole(PLAYER);
  const lines = ['setpass 60', 'setrolelv 80', 'roledata gold 9000', `additem ${ITEM.starJade} 20`];
  for (const line of [...lines, ...GOODS.map(good => `additem ${good}`)]) await role.command(line);
  role.leave();
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = PLAYER;
  await signIn();
  await until(() => FirstLoadEnd);
  // The first place for souls opens with a star, so no test may start before the hero has one.
  const { uid } = heroes().getGroupData().list![0];
  kivra.Net.request(Proto_MAP.Card.MsgStrengCardStarReq, { uid });
  await until(() => heroes().getGroupData().list![0].star);
});

it('puts a war soul on, and raises it by what was marked, whatever the list shows then', async () => {
  openDesignatedUI(VIEW.souls);
  await until(() => ui('card_willsoul_sys')?.slots[0].slot.ndShine.active);
  const [slot, locked] = ui('card_willsoul_sys').slots;
  // A tap on a locked slot must not open the list of candidates that the open slot brings up next.
  locked.didClickBtn();
  expect(ui('card_up_pop')).toBeFalsy();
  slot.didClickBtn();
  const candidates = () => ui('card_up_pop')?.node.getComponentsInChildren(card_up_unit) ?? [];
  await until(() => candidates().length > 2);
  candidates()[0].didClickBtn();
  await until(() => soul());

  slot.didClickBtn();
  await until(() => ui('card_winsoul_pop'));
  ui('card_winsoul_pop').didClickDevourBtn();
  const tiles = () => ui('card_swallow_pop')?.node.getComponentsInChildren(card_book_unit) ?? [];
  const tileOf = (id: number) => tiles().find(tile => tile.node.activeInHierarchy && tile.cell.item?.id === id);
  await until(() => tiles().length);
  // after all souls
  ui('card_swallow_pop').svTiles.scrollToBottom();
  await until(() => tileOf(ITEM.soulEssence));
  tileOf(ITEM.soulEssence)!.didClickNode();
  await until(() => ui('common_itemadd_pop'));
  ui('common_itemadd_pop').setCount(2);
  ui('common_itemadd_pop').clickSure();
  ui('card_swallow_pop').boxes[0].isOn = true;
  ui('card_swallow_pop').didClickQuality();
  await pass(0.5);
  expect(tiles().filter(tile => tile.node.activeInHierarchy && tile.ndMark.active)).toHaveLength(1);
  const owned = () => kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.soulEssence);
  // Read ahead of the raise, so that the difference afterwards is what was used up: the 2 set in
  // the count popup, for 100 points of experience.
  const before = owned();
  ui('card_swallow_pop').didClickLv();
  await until(() => soul().exp);
  expect([soul().exp, before - owned()]).toEqual([100, 2]);
  kivra.ViewMgr.closeUI('card_swallow_pop');
});

it('shows all that a level brings, however high it is', async () => {
  // The expected value comes from the soul's data at level 26, one above the level 25 that the
  // popup is given. That soul is a changed copy, so the worn one keeps its own level and
  // experience.
  const { base } = heroes().getSoulData({ ...soul(), lv: 26 });
  kivra.ViewMgr.showUI('card_swallow_pop', null, 0, { item: { ...soul(), lv: 25, exp: 13_000 } });
  await until(() => ui('card_swallow_pop'));
  ui('card_swallow_pop').didClickOnePush();
  const values = ui('card_swallow_pop').next.node.getComponentsInChildren(attribute_line);
  expect(values.filter(({ node }) => node.active).map(({ lbValue }) => lbValue.string)).toEqual([
    `+${base![1]}`,
    '+1.50%',
  ]);
  kivra.ViewMgr.closeUI('card_swallow_pop');
});

it('rolls new lines, keeps them, and a locked one stays', async () => {
  ui('card_winsoul_pop').didClickClearBtn();
  await until(() => ui('card_refine_pop'));
  const popup = ui('card_refine_pop');
  expect(popup.ndKeep.active).toBe(false);
  popup.didClickClear();
  await until(() => popup.ndKeep.active);
  // Rolled lines wait in `cacheAttr`, and `randomAttr` stays undefined until they are saved.
  // Saving moves the same two lines there and hides `ndKeep` again.
  const fresh = soul().cacheAttr!;
  expect([soul().clCount, fresh.length, soul().randomAttr]).toEqual([1, 2, undefined]);
  popup.didClickSave();
  await until(() => !popup.ndKeep.active);
  expect(soul().randomAttr).toEqual(fresh);

  // The index '1' picks the second line, which must come out of the next roll as it was.
  popup.didClickArrow(null, '1');
  popup.didClickClear();
  await until(() => popup.ndKeep.active);
  expect(soul().cacheAttr![1]).toEqual(fresh[1]);
  popup.didClickArrow(null, '0');
  popup.didClickClear();
  // Here nothing is expected to happen, so there is no sign to wait for and time has to pass
  // instead. With both lines picked the tap must not count as a roll: `clCount` stays at the 2
  // from before.
  await pass(0.6);
  expect(soul().clCount).toBe(2);
  kivra.ViewMgr.closeUI('card_refine_pop');
});

it('shows the trigrams of the picked hero, and follows what is put on and gets a star', async () => {
  openDesignatedUI(VIEW.trigrams, { pos: 1 });
  const page = () => ui('card_base_sys')?.node.getComponentsInChildren(card_formation_sys)[0];
  await until(() => page()?.ndLights[0].active);
  page()!.didClickSlot(null, '0');
  const candidates = () => ui('card_up_pop')?.node.getComponentsInChildren(card_up2_unit) ?? [];
  await until(() => candidates().length);
  candidates()[0].didClickBtn();
  await until(() => page()!.slots[0].ndItem.active);
  // The light showed that something could be put into the slot, and goes out once it is filled.
  expect(page()!.ndLights[0].active).toBe(false);
  page()!.didClickSlot(null, '0');
  await until(() => ui('card_formation_pop'));
  ui('card_formation_pop').didClickStarBtn();
  await until(() => ui('card_formationstar_pop'));
  ui('card_formationstar_pop').didClickStarBtn();
  await until(() => !ui('card_formationstar_pop'));
  // The star turns the item into the next one of its line: 50113 from `GOODS` has become 50114,
  // with one star shown.
  expect(heroes().getFormaBagData(1)[0].id).toBe(50114);
  expect(ui('card_formation_pop').stars.node.children.filter(({ active }) => active)).toHaveLength(1);
  ui('card_formation_pop').didClickDownBtn();
  await until(() => !ui('card_formation_pop'));
  expect(page()!.slots[0].ndItem.active).toBe(false);
});
