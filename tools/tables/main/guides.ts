import { BUTTON } from '../../../content/names';
import { maincity } from '../city/buildings';
import { call, guides, hasLeft, lead, nodes, open, red, steps } from '../lead';

export { guideaction, guidewidget } from '../lead';

const tab = {
  city: 'main_sys/ndCity',
  heroes: 'main_sys/ndCard',
  battle: 'main_sys/ndBattle',
  legion: 'main_sys/ndLegion',
  dungeons: 'main_sys/ndCopy',
  welfare: 'main_sys/ndWelfare',
};
const CITY = 'city_scene_sys';
const building = (id: number) => `${CITY}/${id}/look`;
const side = (btnId: number) => `main_scene_sys/${btnId}`;
/** Achievements open with the first victory. */
const SPARE_GEAR = call('hasSpare', 2);
/** Who has recruited already, and left before they joined, only has to let them. */
const SPARE_HERO = call('hasSpare', 1);
const FULL = [call('isTeamFull')];
const RAISED = [call('isRaised', 1)];
const DRESSED = [`~${SPARE_GEAR}`];

// ---- what matters most, step by step: other guides wait until it is done

lead(
  [
    {
      at: 'main_scene_sys/ndChallenge',
      aside: 105,
      says: `主公，黄巾当道！点此${red('挑战首领')}，夺下第一关！`,
      unless: [open(BUTTON.achievements)],
    },
  ],
  1,
);

lead(
  [
    { at: tab.heroes, says: `首战告捷！经验已足，去给${red('武将')}晋升吧。`, when: [open(BUTTON.achievements)] },
    { at: 'card_main_sys/ndLevelUp', aside: 80, says: `点${red('晋升')}，武将立刻变强。` },
    { at: 'card_main_sys/ndLevelUp', aside: 80 },
    // the second level opens the gear, whose gift waits there
    { at: tab.battle, says: `兵强马壮！军中送来装备，回${red('战场')}收下。` },
  ],
  1,
);

lead(
  [
    {
      at: 'main_scene_sys/didClickDrawCard',
      says: `单枪匹马难成大业，点此${red('招募')}良将，共图天下！`,
      when: [open(BUTTON.recruitment)],
      unless: [SPARE_HERO],
    },
    {
      at: 'city_card_sys/didClickDrawTen',
      aside: 90,
      says: `十枚招募令在手，${red('招募十次')}必得名将！`,
      unless: [SPARE_HERO],
    },
    { at: 'city_card_sys/close', stands: 'under', says: '良将已至，请他们上阵。', unless: [hasLeft('city_card_sys')] },
    { at: tab.heroes },
    { at: 'card_main_sys/empty', stands: 'under', says: `点${red('空位')}，新武将便可入队。`, unless: FULL },
    { at: 'card_up_pop/ndButton', unless: FULL },
    { at: tab.battle, says: `人多势众，继续闯关！见${red('红点')}便去看看，必有所得。` },
  ],
  1,
);

lead(
  [
    { at: tab.city, says: `${red('主城')}已归主公，去看看吧。`, when: [open(BUTTON.hall)], unless: RAISED },
    { at: building(1), stands: 'under', says: `${red('主府')}愈高，百业愈兴。`, unless: RAISED },
    // the hall closes as soon as work on it begins
    { at: 'city_command_sys/didClickUpLv', says: `点${red('升级')}，片刻便成。`, unless: RAISED },
    { at: tab.battle, unless: [hasLeft(CITY)] },
  ],
  1,
  maincity[0].rolelv,
);

lead(
  [
    {
      at: tab.heroes,
      says: `得了新${red('装备')}，去给武将${red('一键穿戴')}。`,
      when: [open(BUTTON.equipment), SPARE_GEAR],
    },
    { at: 'card_main_sys/wearAll', unless: DRESSED },
    { at: tab.battle, says: '战力大涨，再去闯关！' },
  ],
  1,
);

// ---- a word on each function that opens in the first hour, which a tap anywhere ends

const words: [btnId: number, at: string, says: string][] = [
  [BUTTON.signIn, tab.welfare, `每日${red('签到')}有礼，莫要错过。`],
  [BUTTON.farm, building(2), `${red('农田')}开垦已毕，时时可收民心。`],
  [BUTTON.shop, side(BUTTON.shop), `${red('商城')}开张，奇货可居。`],
  [BUTTON.homes, building(3), `${red('民居')}落成，百姓日日纳税。`],
  [BUTTON.dailyDungeons, tab.dungeons, `${red('日常副本')}已开，每日可取材料。`],
  [BUTTON.camp, building(12), `${red('校场')}可驻武将，替全队添力。`],
  [BUTTON.arena, side(BUTTON.arena), `${red('竞技场')}已开，与天下豪杰较量！`],
  [BUTTON.legion, tab.legion, `独木难支，加入${red('军团')}并肩作战。`],
  [BUTTON.sages, building(1), `主府征收可得访贤令，凭令${red('访贤')}，必有厚礼。`],
  [BUTTON.arrest, tab.dungeons, `${red('缉拿要犯')}，全服共讨之！`],
  [BUTTON.ore, tab.dungeons, `山中有矿，遣人${red('寻矿')}去。`],
  [BUTTON.generals, building(1), `${red('名将谱')}在主府，名将齐聚则全队皆强。`],
  [BUTTON.temple, building(10), `${red('宗庙')}落成，用福缘祈福，全队皆强。`],
  [BUTTON.market, building(4), `${red('集市')}开张，商税时时可收。`],
  [BUTTON.contests, building(21), `${red('演武场')}在城东，登擂晋段有厚礼。`],
];
for (const [btnId, at, says] of words) {
  const when = [open(btnId)];
  const isInCity = at.startsWith(CITY);
  lead([
    { at: isInCity ? tab.city : at, says, when, isWord: true },
    // who has followed to the city sees which building it is
    ...(isInCity ? [{ at, unless: [hasLeft(CITY)], isWord: true }] : []),
  ]);
}

export const guide = guides;
export const guidestep = steps;
export const guidenode = nodes;
