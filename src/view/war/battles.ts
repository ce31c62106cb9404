import { Battle } from '../../global/battle';
import { dataOf } from '../../helpers/data';
import { against, type BattleKind, type BattleKinds, kindAndBrackets, kindAndName } from '../../mgrs/battle/kinds';
import { Config } from '../../tables/config';

/** The first of six types, and where each is fought. */
const DAILY = 4;
const DAILY_LANDS = ['camp', 'pass', 'wall', 'pass-night', 'pass-autumn', 'river-night'];
/** Functions that the battles are named like. */
const FUNCTIONS = { arrest: 1033, endlessTrial: 1150 };

const nameOf = (button: number) => Config('buttonsort')?.[button]?.name;

const dailyDungeon: BattleKind = {
  title: kindAndName(1001245),
  ended: type => kivra.Net.request(Proto_MAP.DailyPass.MsgEndDailyPassReq, { type: type - DAILY + 1 }),
  rewardedLater: true,
  back: 57,
};

/** Rewards do not show before the battle does. */
const releaseRewards = () => kivra.NewStore.resetProtoDispatch(Proto_MAP.Bag.MsgRewardUpdate.id);

function outlawDamages() {
  const { id, hp = 0 } = BossData?.bossCfg ?? {};
  const boss = dataOf(kivra.NewStore.getData('BossInfo').bossInfo, 'id', id);
  return boss?.roleList && { hitters: boss.roleList, hp };
}

/** The giant that all fight has this type. */
const SHARED = 1;

function giantDamages() {
  const giant = dataOf(kivra.NewStore.getData('dzBossInfo').bossInfo, 'type', SHARED);
  const { oncehp = 0, num = 0 } = Config('dzboss')?.[giant?.id ?? 0] ?? {};
  return giant?.roleList && { hitters: giant.roleList, hp: oncehp * num };
}

const interception = { title: kindAndBrackets(1001495) };

export const battles: BattleKinds = {
  ...Object.fromEntries(DAILY_LANDS.map((land, place) => [DAILY + place, { ...dailyDungeon, land }])),
  10: { title: kindAndName(1001270), land: 'pass-desert', back: 55 },
  [Battle.arrest]: {
    title: () => ({ kind: nameOf(FUNCTIONS.arrest), place: `(${ProName})` }),
    ended: releaseRewards,
    damages: outlawDamages,
    rewardedLater: true,
    land: 'wall-dusk',
    back: 54,
  },
  [Battle.giant]: { title: kindAndBrackets(1001302), land: 'bamboo', damages: giantDamages, back: 56 },
  [Battle.weaponTrial]: {
    title: against(1001328),
    land: 'camp-dusk',
    ended() {
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponEndFightReq);
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponFightInfoReq);
    },
    rewardedLater: true,
    back: 63,
  },
  [Battle.robbery]: { ...interception, ended: releaseRewards },
  20: interception,
  28: { title: () => ({ kind: nameOf(FUNCTIONS.endlessTrial) }) },
};
