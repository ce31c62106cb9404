import { CURRENCY, ITEM } from '../../../content/names';
import { FIND, LAST_CELL } from '../../../content/rules/drill_map';
import { bounty, tidy } from '../../../content/rules/economy';
import { BOSSES, drillStage } from '../../../content/rules/walls';
import { amounts, span, type Thing } from '../rows';

/** Each after a battle, with the stages whose bosses stand in its way. */
const DRILLS: [name: string, des: string, ...bosses: number[]][] = [
  ['黄巾之乱', '苍天已死，黄天当立', 16, 24, 36, 20],
  ['虎牢之战', '诸侯会盟，共讨董卓', 120, 112, 124, 144],
  ['官渡之战', '以寡敌众，火烧乌巢', 208, 204, 216, 212],
  ['赤壁鏖兵', '孙刘联军，火攻连环', 240, 252, 248, 244],
  ['平定南中', '深入不毛，攻心为上', 289, 290, 291, 292],
  ['秋风五丈原', '鞠躬尽瘁，死而后已', 298, 299, 296, 300],
  ['远征辽东', '千里奔袭，秋雨围城', 305, 306, 307, 308],
  ['高平陵之变', '一朝兵起，洛水为誓', 309, 310, 311, 312],
  ['淮南初叛', '百尺堰前，老将悲歌', 313, 314, 315, 316],
  ['东兴之战', '雪中解甲，短兵破营', 317, 318, 319, 320],
  ['洮西之战', '兵出陇右，背水列阵', 329, 330, 332, 336],
  ['段谷之战', '群山夹道，进退两难', 337, 338, 339, 340],
  ['淮南再叛', '寿春城坚，吴兵来援', 341, 342, 343, 344],
  ['剑阁天险', '一夫当关，万夫莫开', 357, 358, 359, 360],
  ['偷渡阴平', '凿山通道，奇兵天降', 361, 362, 363, 364],
  ['永安之围', '国破城存，孤军拒敌', 377, 378, 379, 380],
  ['西陵之战', '峡口筑垒，围城打援', 381, 382, 383, 384],
  ['乐乡之战', '八百奇兵，夜渡大江', 389, 390, 391, 392],
  ['牛渚之战', '江东子弟，背水死战', 393, 394, 395, 396],
  ['兵临石头', '降幡出城，三分归一', 397, 398, 399, 400],
];
const BOSS_CELLS = [6, 13, 19, LAST_CELL];
const GOODS_CELLS = [2, 3, 5, 8, 9, 11, 15, 17, 18, 20, 21, 23, 24];
const SURPRISE_CELLS = [7, 16, 22];

const GOODS = ['粮草', '军械', '辎重'];
const SURPRISES = [
  { name: '老农献粮', figure: 'farmer', des: '大军过境，秋毫无犯。乡中老农感念军纪严明，推来自家余粮，以壮行色。' },
  { name: '胡商犒军', figure: 'trader', des: '胡商往来边市，全赖大军护路。今日路遇主公，奉上铜钱数囊，聊表谢意。' },
  { name: '学士投书', figure: 'scholar', des: '隐居山中的学士献上舆图一卷，又倾囊相助，愿主公早日平定天下。' },
  { name: '工匠来投', figure: 'smith', des: '铁匠听闻军中缺少兵器，关了铺子前来投军，连多年积蓄也一并带来。' },
  { name: '仓曹点库', figure: 'clerk', des: '仓曹清点敌军弃营，从草料堆下翻出数袋铜钱，当即封存，献与主公。' },
];

/** `drillevent` rows: goods from 1, surprises, and the bosses of each drill by their cells. */
const FIRST_SURPRISE = 11;
const bossEvent = (drill: number, cell: number) => 100 * drill + cell;

export const drillevent = {
  ...Object.fromEntries(GOODS.map((name, place) => [place + 1, { name }])),
  ...Object.fromEntries(SURPRISES.map((surprise, place) => [FIRST_SURPRISE + place, surprise])),
  ...Object.fromEntries(
    DRILLS.flatMap(([, , ...bosses], index) =>
      bosses.map((stage, place) => [bossEvent(index + 1, BOSS_CELLS[place]), { robotid: BOSSES + stage }]),
    ),
  ),
};

/** `reward` rows of a drill, in this order. */
const FIRST_REWARD = 55_200;
const REWARDS = ['sweep', 'goods', 'surprise', 'boss', 'lastBoss'] as const;
const rewardId = (drill: number, kind: (typeof REWARDS)[number]) =>
  FIRST_REWARD + 10 * (drill - 1) + REWARDS.indexOf(kind);

const drills = span(1, DRILLS.length);

export const drillmopup = DRILLS.map(([name, des], index) => ({
  id: index + 1,
  name,
  des,
  reward: rewardId(index + 1, 'sweep'),
}));

export const drill = drills.flatMap(cityid => {
  const goods = GOODS_CELLS.map((gridid, place) => ({
    cityid,
    gridid,
    type: FIND.goods,
    event: 1 + (place % GOODS.length),
    reward: rewardId(cityid, 'goods'),
  }));
  const surprises = SURPRISE_CELLS.map((gridid, place) => ({
    cityid,
    gridid,
    type: FIND.goods,
    event: FIRST_SURPRISE + ((SURPRISE_CELLS.length * (cityid - 1) + place) % SURPRISES.length),
    reward: rewardId(cityid, 'surprise'),
    surprised: 1,
  }));
  const bosses = BOSS_CELLS.map(gridid => ({
    cityid,
    gridid,
    type: FIND.boss,
    event: bossEvent(cityid, gridid),
    reward: rewardId(cityid, gridid === LAST_CELL ? 'lastBoss' : 'boss'),
  }));
  return [...goods, ...surprises, ...bosses].sort((one, other) => one.gridid - other.gridid);
});

export const reward = Object.fromEntries(
  drills.flatMap(id => {
    const stage = drillStage(id);
    const daily = (tallies: number, honour: number): Thing[] => [
      [ITEM.trainingTally, tidy(tallies * bounty(stage))],
      [CURRENCY.honour, tidy(honour * bounty(stage))],
    ];
    const tiger: Thing = [ITEM.tigerTally, 1];
    const given: Record<(typeof REWARDS)[number], Thing[]> = {
      sweep: [...daily(10, 100), ...(id % 2 ? [] : [tiger])],
      goods: daily(0.5, 5),
      surprise: [[CURRENCY.coin, tidy(250 * stage ** 1.2)]],
      boss: daily(1, 10),
      lastBoss: [...daily(1, 10), tiger, ...(id % 5 ? [] : [[ITEM.recruitOrder, 2] as Thing])],
    };
    return REWARDS.map(kind => [rewardId(id, kind), { rewardDefs: amounts(...given[kind]) }]);
  }),
);
