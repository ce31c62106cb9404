import { CURRENCY, ITEM, VIEW } from '../../../content/names';
import { bounty } from '../../../content/rules/economy';
import { roadTo } from '../../../content/rules/road';
import { worth } from '../rows';

interface Chain {
  /** Row of `taskdesc`. */
  desc: number;
  /** The first ones bring a pack each, by its row of `reward`. */
  packs: [name: string, goal: number, pack: number][];
  names: string[];
  /** From one goal to the next. */
  step: number;
  /** What the others bring besides gold. */
  things: number[];
  /** Where it is done, if not in the campaign. */
  goto?: number;
  /** The stage that a player has come to by then. */
  stageOf(goal: number): number;
}

const chains: Chain[] = [
  {
    desc: 1,
    packs: [
      ['初露锋芒', 5, 2008],
      ['小有名气', 10, 2002],
      ['独当一面', 20, 2003],
      ['威震一方', 30, 2004],
      ['名动天下', 40, 2005],
    ],
    names: [
      ...['勇冠三军', '声震九州', '气吞山河', '力拔山兮', '名垂竹帛', '百战之身', '龙骧虎步', '雄姿英发'],
      ...['雄才大略', '经天纬地', '盖世英豪', '威加海内', '万众归心', '千古一帅', '功盖寰宇', '登峰造极'],
    ],
    step: 10,
    things: [ITEM.martialNotes, ITEM.rankPill, ITEM.starJade],
    goto: VIEW.heroes,
    stageOf: level => roadTo(level).stage,
  },
  {
    desc: 2,
    packs: [
      ['牛刀小试', 5, ITEM.coinBag],
      ['势如破竹', 10, ITEM.goldCasket],
      ['过关斩将', 20, ITEM.trainingPack],
      ['攻城略地', 40, ITEM.refiningPack],
      ['所向披靡', 80, ITEM.weaponPack],
    ],
    names: [
      ...['百战百胜', '斩将搴旗', '长驱直入', '摧枯拉朽', '横扫千军', '席卷中原', '饮马长江', '破釜沉舟'],
      ...['旌旗蔽日', '气贯长虹', '问鼎中原', '逐鹿天下', '定鼎九州', '四海宾服', '江山一统', '天下太平'],
    ],
    step: 20,
    things: [ITEM.refiningStone, ITEM.quenchingOil, ITEM.darkIron, ITEM.recruitOrder],
    stageOf: stage => stage,
  },
  {
    desc: 3,
    packs: [
      ['桃园之约', 5, ITEM.coinBag],
      ['群贤毕至', 8, ITEM.goldCasket],
      ['猛将如云', 12, ITEM.trainingPack],
      ['天下归心', 20, ITEM.goodHeroBox],
    ],
    names: ['广纳贤才', '求贤若渴', '门庭若市', '人才济济', '英雄尽至', '名将如林'],
    step: 4,
    things: [ITEM.breakthroughPill, ITEM.eliteOrder],
    goto: VIEW.recruitment,
    stageOf: heroes => 5 * heroes,
  },
];

/** In gold; what is not gold itself grows with the stage. */
const VALUE = { gold: 100, things: 100 };
const FIRST_REWARD = 52_000;
const rewards: [id: number, row: object][] = [];

const tasks = chains.flatMap(({ desc, packs, names, step, things, goto, stageOf }) => {
  const [, last] = packs.at(-1)!;
  const others = names.map((name, place): [string, number, number] => {
    const [goal, id] = [last + step * (place + 1), FIRST_REWARD + 100 * desc + place];
    const value = VALUE.things * bounty(stageOf(goal));
    rewards.push([id, { rewardDefs: [...worth(VALUE.gold, CURRENCY.gold), ...worth(value, ...things)] }]);
    return [name, goal, id];
  });
  return [...packs, ...others].map(([taskname, goal, reward], place) => {
    const id = 200_001 + 100 * desc + place;
    const showCondefs = place ? id - 1 : undefined;
    const rewardDefs = `reward:${reward}`;
    return [id, { type: 2, taskname, desc, param: [goal], exeVal: goal, rewardDefs, showCondefs, goto }];
  });
});

const ARMING = { type: 2, taskname: '初披战甲', desc: 5, exeVal: 1, rewardDefs: 'reward:2006', goto: VIEW.heroes };
const SHARING = { type: 7, taskname: '呼朋引伴', desc: 4, exeVal: 1, rewardDefs: 'reward:1181' };

export const task = Object.fromEntries([...tasks, [203_001, ARMING], [600_001, SHARING]]);
export const reward = Object.fromEntries(rewards);
