/*
 * Holds what the screens tell about making a hero stronger against what the server makes of it.
 * The screens run without the whole client: their requests go through a fake `kivra` to a role on
 * a real server, and the answers are dispatched into `store`, from which the screens take their
 * data. Each case opens a screen, reads its texts as gains and prices, presses its button and
 * compares the role's strength and goods. The cases share one role, so each builds on what the
 * earlier ones have left.
 */
import { beforeAll, expect, it } from 'vitest';
import type { Descriptor } from '../content/made/messages';
import { GEAR, HERO, ITEM } from '../content/names';
import type { Gains } from '../content/rules/attributes';
import { gear } from '../server/game/goods/gear';
import { bag } from '../server/game/goods/stacks';
import { strengthen, strengthOf } from '../server/game/heroes/strength';
import { ownHero } from '../server/game/heroes/team';
import { leaveAllTo } from '../server/game/link/budget';
import { command } from '../server/game/obey';
import { type Packed, pack, proto } from '../server/game/protocol';
import { reading } from '../server/world/disk/looks';
import type { Role } from '../server/world/roles';
import { ProtoTool } from '../src/3rdpart/prototool';
import type { ScrollView } from '../src/core/list/scroll_view';
import { type Component, engine, Label, type Node, RichText } from '../src/engine';
import type { Event } from '../src/global/events';
import '../src/global';
import { price_tag } from '../src/kit/things/price_tag';
import type { now_next } from '../src/kit/values/now_next';
import { data_mgr } from '../src/mgrs/data/data_mgr';
import { loginBatch } from '../src/mgrs/login/login_batch';
import { type Message, NewStore } from '../src/newStore';
import { lang } from '../src/tables/lang_cn';
import { entryOf } from '../src/view/city/books/book_steps';
import book from '../src/view/city/books/city_book_unit.prefab';
import gallery from '../src/view/city/paintings/city_tong_sys.prefab';
import blessing from '../src/view/city/temple/city_temple_unit.prefab';
import culture from '../src/view/heroes/culture/card_culture_sys.prefab';
import flags from '../src/view/heroes/flags/main_flag_sys.prefab';
import equipment from '../src/view/heroes/gear/card_equipment_sys.prefab';
import ornaments from '../src/view/heroes/gear/card_firectrl_sys.prefab';
import level from '../src/view/heroes/level/card_uplv_sys.prefab';
import machines from '../src/view/heroes/machines/mechanism_main_sys.prefab';
import steed from '../src/view/heroes/mounts/card_horse_sys.prefab';
import soul from '../src/view/heroes/souls/card_swallow_pop.prefab';
import troops from '../src/view/heroes/troops/card_corps_sys.prefab';
import bonus from '../src/view/social/legion_works/legion_attradd_unit.prefab';
import { openContent } from './content';
import { one } from './errands';
import { fakeKivra } from './fake_kivra';
import { ask, enter } from './link';
import { onStage } from './stage';
import { useWorld } from './world';

const NAME = '老练';
const RICH = ['coin', 'support', 'bless', 'allipay'].map(currency => `roledata ${currency} 1000000000`);
const MONTH = ['zerorefresh 29', 'setpass 199', 'setrolelv 120', 'addallitem 1000', ...RICH];
/**
 * Both are 1 but mean different things: `FIRST` is a position or an id, `WEAPONS` the choice that
 * shows weapons instead of mounts on the steed screen.
 */
const [FIRST, WEAPONS] = [1, 1];

const ALONE = { cardPos: FIRST };
const IN_SLOT = { cardPos: FIRST, equipPos: FIRST };
/** What the player's own hero wears; two more of each lie in the bag. */
const WORN = {
  equipBag: [GEAR.dragonSword, proto.Equip.MsgEquipCardReq, IN_SLOT],
  clothBag: [GEAR.sevenTreasures, proto.Cloth.MsgClothCardReq, IN_SLOT],
  jewelyBag: [GEAR.emptyCity, proto.Jewely.MsgJewelyCardReq, IN_SLOT],
  soulBag: [GEAR.tigerSoul, proto.Soul.MsgSoulCardReq, IN_SLOT],
  weaponBag: [GEAR.silverSpear, proto.Weapon.MsgWeaponCardReq, ALONE],
  mountBag: [GEAR.xiliangHorse, proto.Mount.MsgMountCardReq, ALONE],
} as const;
type Family = keyof typeof WORN;

const stage = useWorld({ testers: [NAME] });
const store = new NewStore();
let role: Role;
// Adds a command that hands the server's own role object to the test. The setup sends it ahead of
// the other commands, as the later steps look up uids in that role.
command('self', player => {
  role = player.role;
});
/** Given to heroes on top of all that they have. */
let more: Gains = [];
// Takes a function and not the list itself, because `more` is replaced by a new list during a
// test.
strengthen(() => more);

/** Sends requests to the server; the screens hear what it says. */
let send: (...requests: Packed[]) => Promise<void>;
/** The player's latest tap. */
let tapped: Promise<void> | undefined;

beforeAll(async () => {
  openContent();
  InitChatDatas();
  // A button's method does not hand back the request it sends, so the promise is kept here for the
  // test to await.
  const request = (message: Descriptor<object>, fields = {}) => {
    tapped = send(pack(message, fields));
  };
  const SdkMgr = { reportFirEquipFinish() {} };
  fakeKivra({ NewStore: store, DataMgr: new data_mgr(), Net: { request }, SdkMgr });
  const names: Record<number, string> = {};
  new ProtoTool().loadJsonFinish(() => {}, names, { protoMap: proto, schema: {} as never });
  // Turns the table round: from ids with dotted names to the part after the dot with its id, since
  // answers come by name and `dispatchData` wants the number.
  const ids = new Map(Object.entries(names).map(([id, name]) => [name.split('.')[1], Number(id)]));

  leaveAllTo(NAME);
  const { socket } = await enter(stage.world, NAME);
  send = async (...requests) => {
    // The promise settles only after each answer has been handed to the store, so what follows an
    // `await` can rely on the new data.
    for (const [name, fields] of await ask(socket, ...requests)) store.dispatchData(ids.get(name)!, fields as Message);
  };
  await send(one(proto.Login.MsgCreateRoleReq, { name: NAME, job: 1, sex: 1 }));
  await send(...loginBatch(0).map(([message, fields]) => pack(message!, fields ?? {})));
  const gifts = Object.values(WORN).map(([id]) => `additem ${id} 3`);
  for (const gmcmd of ['self', ...MONTH, ...gifts]) await send(one(proto.System.MsgGmReq, { gmcmd }));
  // a star opens the first place for souls
  await send(one(proto.Card.MsgStrengCardStarReq, { uid: ownHero(role).uid }));
  for (const [family, [id, wear, place]] of Object.entries(WORN)) {
    // Requests name a piece by its uid, which exists only once the server has given the piece out,
    // so it is looked up by the item's id.
    const { uid } = gear(role)[family as Family].find(piece => piece.id === id)!;
    await send(pack(wear as Descriptor<object>, { uid, ...place }));
  }
  for (const id of [GEAR.repeatingCrossbow, ITEM.artOfWar]) {
    const { uid } = bag(role).stacks.find(stack => stack.id === id)!;
    // The `id` in this request is the uid of the stack, not the id of the item.
    await send(one(proto.Bag.MsgUseMapBagItemReq, { list: [{ id: uid, count: 1, args: [] }] }));
  }
  await send(one(proto.Flag.MsgFlagActiveReq, { id: FIRST }));
  const [legion] = store.getData('allianceListinfo').list!;
  await send(one(proto.Alliance.MsgJoinAllianceReq, { allianceId: legion.id }));
});

// ---- what a screen says

const partsIn = <Part extends Component>(node: Node, type: new () => Part) =>
  node.getComponentsInChildren(type).filter(part => part.node.activeInHierarchy);

/** All attributes that are told somewhere, as tables write them. */
function gainsIn(...nodes: Node[]): Gains {
  // Texts are joined without a gap, because a name and its number may stand in two labels next to
  // each other. Colour tags and the like are cut out first.
  const text = nodes
    .flatMap(node => [...partsIn(node, Label), ...partsIn(node, RichText)])
    .map(({ string }) => string.replace(/<.*?>/g, ''))
    .join('');
  return [...text.matchAll(/(\p{Script=Han}+) *\+?([\d.]+)(%?)/gu)].flatMap(([, words, value, percent]): Gains => {
    // The run of Chinese characters may begin with other words, so only its end has to be the name
    // of an attribute. Numbers after anything else are dropped.
    const [id] = Object.entries(lang.EquipMentType).find(([, name]) => words.endsWith(name as string)) ?? [];
    if (!id) return [];
    // Percentages become hundredths with a 1 as mark: "1.5%" gives [id, 150, 1], while a plain
    // "+30" gives [id, 30]. Rounding removes what the multiplication leaves behind the point.
    return [percent ? [Number(id), Math.round(100 * Number(value)), 1] : [Number(id), Number(value)]];
  });
}

/**
 * What a case hands to the common test. The nodes are read before and after the raise, so they
 * must be ones that the screen fills anew and does not replace.
 */
interface Step {
  /** Where it stands what all steps have given so far, and what it will be after the next one. */
  now: Node;
  /**
   * Without it no promise is compared, but the change in strength is still checked.
   */
  next?: Node;
  /** Everything that it gives, where a step brings more than these two tell. */
  all?: Node[];
  /**
   * Where this is given, at least one price must be found in it.
   */
  costs?: Node;
  /**
   * Has to send its request before it returns, as the test looks for it right after the call.
   */
  raise(): void;
}

const compared = ({ now, next }: Pick<now_next, 'now' | 'next'>) => ({ now: now.node, next: next.node });
/**
 * Takes the first piece of the family that has a position on a hero, as the bag also holds unworn
 * ones. The copy keeps new values in the server's fields from reaching the screen without an
 * answer.
 */
const worn = (family: Family) => ({ item: { ...gear(role)[family].find(({ cardPos }) => cardPos)! } });

/**
 * Gives back a function, as the helpers for ornaments, steeds and heroes do: `onStage` registers a
 * clean-up for the running test, and the role exists only after the setup, so no view may be made
 * while the cases are listed.
 */
const onEquipment =
  (track: 'strength' | 'refine' | 'gems' | 'pour', raise: 'Strength' | 'Refine' | 'AllLithos' | 'Pours') => () => {
    const view = onStage(equipment, worn('equipBag'));
    const { lbNow, lbNext, costs } = view[track];
    return {
      now: lbNow.node,
      next: lbNext.node,
      all: [view.rtTotal.node],
      costs: costs.node,
      raise: () => view[`didClick${raise}Btn`](),
    };
  };

const onOrnament = (family: Family, chooseNum: number) => () => {
  const view = onStage(ornaments, { ...worn(family), chooseNum });
  return { ...compared(view.step), costs: view.costs.node, raise: () => view.didClickUpBtn() };
};

const onSteed = (family: Family, chooseNum: number, tab: number) => () => {
  // Two copies of the same screen: the first is turned to the tab and pressed, the second stays as
  // it opened, so that its overview is still active. Texts on hidden nodes would not be read.
  const [view, sheet] = [1, 2].map(() => onStage(steed, { ...worn(family), chooseNum }));
  view.tabs.choose(tab);
  return {
    ...compared(view.steps),
    all: [sheet.overview.gains.node],
    costs: view.steps.costs.node,
    raise: () => view.didClickRaise(),
  };
};

const onHero = (track: 'Rank' | 'Star' | 'Study') => () => {
  const view = onStage(culture, {});
  // Without `Btn` the method turns to the page, with it the method presses the button there:
  // `didClickStar` and then `didClickStarBtn`.
  view[`didClick${track}`]();
  return { ...compared(view.growth), costs: view.price.node, raise: () => view[`didClick${track}Btn`]() };
};

const onMachine = (page: number) => {
  const view = onStage(machines);
  const { _dataList: tabs = [] } = view.svPages as ScrollView<never>;
  (tabs[page] as { clickBack(tab: object): void }).clickBack({ setSelect() {} });
  return view;
};

/** A row of a list, which is drawn anew when something has changed. */
function follow(event: Event, show: () => void): void {
  // Drawn once right away, so that the test has texts to read before the first answer comes.
  show();
  store.addStateLister(show, event);
}

it.each<[what: string, open: () => Step]>([
  ['strengthening', onEquipment('strength', 'Strength')],
  ['refining', onEquipment('refine', 'Refine')],
  ['a gem', onEquipment('gems', 'AllLithos')],
  ['pouring', onEquipment('pour', 'Pours')],
  ['an ornament', onOrnament('clothBag', 0)],
  ['a silk bag', onOrnament('jewelyBag', 1)],
  ['the rank of a mount', onSteed('mountBag', 0, 1)],
  ['the refining of a mount', onSteed('mountBag', 0, 2)],
  ['the star of a mount', onSteed('mountBag', 0, 3)],
  ['the rank of a weapon', onSteed('weaponBag', WEAPONS, 1)],
  ['the refining of a weapon', onSteed('weaponBag', WEAPONS, 2)],
  ['the star of a weapon', onSteed('weaponBag', WEAPONS, 3)],
  ['the rank of a hero', onHero('Rank')],
  ['the star of a hero', onHero('Star')],
  ['a lesson', onHero('Study')],
  [
    'a soul',
    () => {
      const view = onStage(soul, worn('soulBag'));
      // Marks what the soul will use up while the case opens, because the test reads the coming
      // level before it calls `raise`.
      view.didClickOnePush();
      return { ...compared(view), raise: () => view.didClickLv() };
    },
  ],
  [
    'the training of troops',
    () => {
      const view = onStage(troops);
      return {
        ...compared(view.heroStep),
        all: [view.troopStep.now.node, view.heroStep.now.node],
        costs: view.cost.node,
        raise: () => view.didClickLevelUp(),
      };
    },
  ],
  [
    'a flag',
    () => {
      const view = onStage(flags);
      const { step, cost } = view.levelPage;
      return { ...compared(step), costs: cost.node, raise: () => view.didClickUpLv() };
    },
  ],
  [
    'the level of a machine',
    () => {
      const view = onMachine(1);
      return { ...compared(view.levelPage.step), raise: () => view.didClickUpLv() };
    },
  ],
  [
    'the star of a machine',
    () => {
      const view = onMachine(2);
      const { step, cost } = view.starPage;
      return { ...compared(step), costs: cost.node, raise: () => view.didClickStarUp() };
    },
  ],
  [
    'a painting',
    () => {
      const view = onStage(gallery);
      const { vwLeftAttr, vwRightAttr, cost } = view;
      return { now: vwLeftAttr.node, next: vwRightAttr.node, costs: cost.node, raise: () => view.didClickUpPaint() };
    },
  ],
  [
    'a blessing',
    () => {
      const view = onStage(blessing);
      follow('MsgBlessRsp', () => view.initData(0, store.getData('TempleData').list![0]));
      return { now: view.node, costs: view.price.node, raise: () => view.didClickBless() };
    },
  ],
  [
    'a book',
    () => {
      const view = onStage(book);
      follow('MsgBookRankUpRsp', () => view.initData(0, entryOf(store.getData('CityBookData').list![0])));
      return { now: view.attributes.node, costs: view.price.node, raise: () => view.didClickUpRank() };
    },
  ],
  [
    'a bonus of the legion',
    () => {
      const view = onStage(bonus);
      // A bonus missing from the list counts as level 0. The level is read anew at each drawing,
      // as the list changes with the answer.
      const levelOf = (type: number) => store.getData('frontInfo').list?.find(({ id }) => id === type)?.lv ?? 0;
      follow('MsgFrontLvUpRsp', () => view.initData(0, { type: FIRST, lv: levelOf(FIRST) }));
      return { now: view.lbNow.node, next: view.lbNext.node, costs: view.price.node, raise: () => view.didClickUp() };
    },
  ],
])('%s gives heroes what was promised, for the price that was told', async (_what, open) => {
  const { now, next, all = [now], costs, raise } = open();
  engine.step(0.1);
  const owned = (id: number) => kivra.DataMgr.getDataInst('Bag').getItemCount(id);
  // Rounded to two decimals, or the tiny remains of adding and taking away fractions would make
  // equal strengths differ.
  const fought = () =>
    Object.values(reading(() => strengthOf(role, ownHero(role)))).map(value => Number(value.toFixed(2)));
  // All three have to be read before the tap, since the raise changes the screen and the role
  // alike.
  const [before, coming, strength] = [gainsIn(...all), next && gainsIn(next), fought()];
  const prices = costs ? partsIn(costs, price_tag).map(tag => tag.price!) : [];
  // An empty list of prices would let the last check pass without comparing anything.
  if (costs) expect(prices).not.toEqual([]);
  // What must be left of each thing: with 1000 owned and a price of 20 it is 980.
  const left = prices.map(({ id, count }) => owned(id) - count);

  // Cleared first, so that a promise found after the tap can only come from this tap and not from
  // an earlier case.
  tapped = undefined;
  raise();
  expect(tapped).toBeDefined();
  await tapped;
  // Lets the screens draw the new data before their texts are read again.
  engine.step(0.1);
  if (coming) expect(gainsIn(now)).toEqual(coming);
  const after = gainsIn(...all);
  // A raise that changes nothing would pass the comparison below, so a change is asked for first.
  expect(fought()).not.toEqual(strength);
  // Undoes the step by what the screen says of it: the old gains are given on top and the new ones
  // taken away. If it told 100 before and 130 after, the hero gets 100 - 130 = -30, and the
  // strength must be back at its old value. A screen that tells too much or too little leaves a
  // difference.
  more = [...before, ...after.map(([id, value, percent]) => [id, -value, percent] as const)];
  const without = fought();
  // Emptied before the check, so that a failure here does not carry the extra gains into the next
  // case.
  more = [];
  expect(without).toEqual(strength);
  expect(prices.map(({ id }) => owned(id))).toEqual(left);
});

it('a level brings what was promised, with all that others make of it', async () => {
  const reach = (lv: number) => send(one(proto.System.MsgGmReq, { gmcmd: `setrolelv ${lv}` }));
  const own = () => store.getData('groupData').list!.find(({ pos }) => pos === FIRST)!;
  // The order counts: the last check compares these four by place with the gains in the order the
  // panel tells them.
  const fought = () => [own().attack, own().maxHP, own().phyDef, own().magDef];
  // the next one also raises everything by a percentage
  await reach(149);
  await send(one(proto.System.MsgGmReq, { gmcmd: `addcard ${HERO.zhaoYun}` }));
  const [bagUid] = Object.keys(store.getData('bagInfo').cardUidData!).map(Number);
  const { level: panel } = onStage(level, { bagUid });
  // The screen is opened for a card from the bag, but the panel is then set to the player's own
  // hero, whose level `setrolelv` raises.
  panel.setHero(own());
  const [promised, before] = [gainsIn(panel.lbGains.node), fought()];
  await reach(150);
  // Only the values are compared, each with the growth of the strength in the same place between
  // level 149 and 150.
  expect(promised.map(([, value]) => value)).toEqual(fought().map((value, place) => value - before[place]));
});
