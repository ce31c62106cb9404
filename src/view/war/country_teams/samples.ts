/*
 * Puts together sample replies and rows for the views of the country teams. The heroes placed in
 * the teams also go into the bag, so that a lookup by `uid` finds them.
 */
import type { CountryFight, Replies } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam, spareHeroes } from '../../heroes/team/sample_team';
import { countryWar } from '../country/samples';

const lineup = sampleTeam.MsgUpdateCardDataRsp!.list!;
/**
 * A hero in the bag has his level as `lv`, one in the line-up as `level`.
 */
const lineupInBag = lineup.map(hero => ({ ...hero, lv: hero.level, count: 1, enter: true, etype: 1 }));

/**
 * Gives six slots however many heroes there are; those past the end get `cardId` and `uid` 0,
 * which counts as empty.
 */
const slots = (heroes: readonly { id: number; uid: number }[], hp: number): CountryFight.TeamHero[] =>
  Array.from({ length: 6 }, (_, place) => ({ cardId: heroes[place]?.id ?? 0, uid: heroes[place]?.uid ?? 0, hp }));

/**
 * The first team shows 86% health, the second has at most four heroes at 100%, and the third has
 * nobody.
 */
const members = [slots(lineup, 8600), slots(spareHeroes.slice(0, 4), 10_000), slots([], 0)];
/**
 * Teams and `members` are matched by place, so `countryWar` may list three teams at most: a fourth
 * would fail on `members[3][0]`.
 */
const ownteamlist = countryWar.MsgFightInfoRsp!.ownteamlist!.map((team, place) => {
  return { ...team, list: members[place], hp: members[place][0].hp };
});
/**
 * The two replies built here must stay below the spreads, which would otherwise put the plain ones
 * back.
 */
const messages: Partial<Replies> = {
  ...countryWar,
  ...sampleTeam,
  MsgBagDataRsp: { ...sampleTeam.MsgBagDataRsp!, cardBag: [...spareHeroes, ...lineupInBag] },
  MsgFightInfoRsp: { ...countryWar.MsgFightInfoRsp!, ownteamlist },
};

export const samples: Samples = {
  fight_groupinfo_sys: { messages },
  fight_groupinfo_unit: { messages, rows: ownteamlist },
  fight_grouppeo_unit: {
    messages,
    rows: [members[1][0], members[1][5]].map(heroInfo => ({
      heroInfo,
      uid: 2,
      isChosen: false,
      clickBack() {},
      clickHero() {},
    })),
  },
  fight_up_sys: { messages, data: { clickBack() {} } },
  fight_up_unit: { messages, rows: spareHeroes.slice(0, 3).map(cardInfo => ({ cardInfo, clickBack() {} })) },
  fight_groupset_sys: { messages, data: { uid: 2 } },
  fight_upgroup_sys: { messages, data: { cityId: 24 } },
  fight_upgroup_unit: { messages, rows: [1, 2, 3].map(uid => ({ uid, clickBack() {} })) },
  fight_uphead_unit: {
    messages,
    rows: [HERO.zhaoYun, 0],
    // This unit has no `initData`, so the sample calls `setData` itself; the 0 shows the head with
    // nobody.
    made: (head, place) => head.setData([HERO.zhaoYun, 0][place]),
  },
};
