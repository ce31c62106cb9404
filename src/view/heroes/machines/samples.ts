/*
 * Sample data for looking at the war machine views without a server: replies with a bag, some
 * machines and one link, then rows or arguments for each view. The values are picked to bring out
 * different states, such as machines with and without activation and links made and not made.
 */
import type { Replies } from '../../../../content/made/messages';
import { GEAR, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

/**
 * Experience defaults to 0. To give another value, spread the result and put exp after it, as the
 * repeating crossbow does.
 */
const machine = (id: number, lv: number, star: number, dressed = false) => ({ id, lv, exp: 0, star, dressed });

/**
 * The ram is in the bag but not among the machines, so its tab shows the state before activation
 * and its item is there to be used.
 */
const messages: Partial<Replies> = {
  MsgBagDataRsp: {
    mapBag: stacks(
      ...[ITEM.woodenGear, ITEM.bronzeGear, ITEM.steelSpring, ITEM.machinePlan, GEAR.ram].map(id => [id, 16] as const),
    ),
  },
  MsgGearInfoRsp: {
    list: [
      { ...machine(GEAR.repeatingCrossbow, 3, 3), exp: 24_000 },
      machine(GEAR.bedCrossbow, 2, 2, true),
      machine(GEAR.stoneThrower, 6, 5),
      machine(GEAR.siegeTower, 1, 1),
    ],
    fetters: [{ type: 1, star: 1 }],
  },
};

/**
 * A link already made, with a next star within reach. The second row of the samples changes star
 * to undefined and isFirst to true, which brings out the first activation button; canRaise stays
 * true there but has no visible effect, as the raise button is hidden.
 */
const link = { type: 1, star: 1, canAct: true, canRaise: true, isFirst: false };

/**
 * Keyed by the name of the view. Views that read the player's machines get the messages too, while
 * the star skills need only an id or a table row.
 */
export const samples: Samples = {
  mechanism_main_sys: { messages },
  mechanism_main_unit: {
    messages,
    rows: [GEAR.repeatingCrossbow, GEAR.ram].map(type => ({ type, name: '', clickBack: () => {} })),
  },
  mechanism_link_unit: { messages, rows: [link, { ...link, type: 3, star: undefined, isFirst: true }] },
  mechanism_skill_sys: { data: { mecha: GEAR.repeatingCrossbow } },
  mechanism_skill_unit: {
    rows: [
      {
        cfgStar: { itemid: GEAR.repeatingCrossbow, star: 3, buffname: '诸葛连弩·3星', des: '全体武将攻击+8，生命+66' },
      },
    ],
  },
};
