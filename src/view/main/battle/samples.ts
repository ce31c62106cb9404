import { BATTLE, HERO } from '../../../../content/names';
import { OPAQUE } from '../../../engine';
import type { Samples } from '../../dev/kit/sample';

/** One blow decides. */
const duel = {
  type: 13,
  isHistory: true,
  exchange: false,
  result: 2,
  beginInfo: [
    { side: 1, pos: 1, hp: 900 },
    { side: 2, pos: 1, hp: 400 },
  ],
  ownGroup: [{ pos: 1, imageId: HERO.lvBu, name: '白马听风', job: 1, quality: 5, lv: 36, owner: true }],
  otherGroup: [{ pos: 1, imageId: HERO.guanYu, name: '醉卧沙场', job: 2, quality: 4, lv: 35, owner: true }],
  flowList: [
    {
      count: 1,
      flowList: [
        { id: 1, originType: 2, oriSidePos: [{ side: 1, pos: 1 }], tarSidePos: [{ side: 2, pos: 1, value: 0 }] },
      ],
    },
  ],
};

const FLOATS = ['damage', 'critical', 'heal', 'energy'] as const;

export const samples: Samples = {
  bat_log_unit: { rows: ['吕布「<color=#ff7a45>横扫</color>」对张角造成1280点伤害', '张角倒下了'] },
  battle_load_sys: {
    // no battle follows, and nobody is busy elsewhere
    opened(view) {
      view.unscheduleAll();
      view.node.opacity = OPAQUE;
      view.ndEmemyCome.stopAllActions();
      view.ndEmemyCome.scale = 1;
    },
  },
  battle_scene_sys: { data: { battleInfo: duel, blackEnd: true } },
  copy_dzRank_unit: {
    rows: ['白马听风', '醉卧沙场', '子龙', '小乔'].map((name, i) => ({
      roleData: { roleId: i + 1, name, totalAck: 3_600_000 / (i + 1) },
    })),
  },
  fight_bat_sys: {
    before() {
      globalThis.ProName = '江陵';
    },
    data: { battleInfo: { ...duel, type: BATTLE.cityOwner } },
  },
  lay_sprite_unit: {
    rows: [-1280, -36_000, 900, 50],
    made: (unit, place) => unit.setLaySp([-1280, -36_000, 900, 50][place], FLOATS[place]),
  },
  skill_unit: { rows: [101011, 101012], made: (banner, place) => banner.initSkill(101011 + place, !!place, false) },
};
