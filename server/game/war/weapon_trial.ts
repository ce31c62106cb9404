import type { Common } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER, CURRENCY, SETTING } from '../../../content/names';
import { trialStage, wallOf } from '../../../content/rules/walls';
import type { MadeUp } from '../../world/people/made_up';
import type { Person } from '../../world/people/person';
import { ranking } from '../../world/people/ranking';
import { seen } from '../../world/people/seen';
import { dice } from '../../world/random';
import { part } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { armyOf } from '../battle/armies';
import { fight } from '../battle/fight';
import { grown, troop } from '../battle/lineups';
import { lengthOf } from '../battle/tally';
import { deed } from '../deeds';
import { rewardsOf, showGains } from '../goods/gains';
import { totals, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { spend } from '../main/counts';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { rankedBy } from '../social/ranks';

gives(BUTTON.weaponTrial, 'weaponlvrwd.reward', 'weaponlvrwd.firstrwd');

const { WeaponFight } = proto;
const FIRST = 6001;
const FLOORS = 5;

/** `robotpool` rows: guards on four floors, and their master on the last. */
const [GUARDS, MASTER] = [20_007, 20_008];
const WAVES = [GUARDS, GUARDS, GUARDS, GUARDS, MASTER];
/** Five such waves in a row are as hard as the stage that a level is measured by. */
const STRONGER = 1.25;

declare module '../../world/people/person' {
  interface Person {
    /** How far it has come in a level of the trial. */
    trialBest(level: number): Best;
  }
}

interface Best {
  lv: number;
  /** How long the fight took. */
  seconds: number;
}

const trial = part('weaponTrial', () => ({
  best: {} as Record<number, Best>,
  /** What the latest battle brought, until its end has been seen. */
  unseen: [] as Common.Reward[],
}));

const floorRow = rowsBy('weaponlvrwd', 'type', 'lv');
const levelOf = (id: number) => id - FIRST + 1;

function rewardsFor(id: number, floor: number, isFirstClear = false): Common.Reward[] {
  const row = floorRow(id, floor);
  const rows = [row?.reward, isFirstClear ? row?.firstrwd : undefined];
  return totals(rows.flatMap(each => (each ? rewardsOf(each) : [])));
}

answer(WeaponFight.MsgWeaponFightInfoReq, player => {
  const best = Object.entries(trial(player.role).best);
  player.send(WeaponFight.MsgWeaponFightInfoRsp, { list: best.map(([id, { lv }]) => ({ id: Number(id), lv })) });
});

/** Floor after floor, until the heroes fall. */
answer(
  WeaponFight.MsgWeaponFightReq,
  whileOpen(BUTTON.weaponTrial, (player, { id = 0 }) => {
    const { role, realm } = player;
    const mine = trial(role);
    const isUnlocked = id === FIRST || mine.best[id - 1]?.lv === FLOORS;
    if (!table('weaponfight')[id] || !isUnlocked) throw new Refusal();
    spend(player, COUNTER.weaponTrial);
    deed(player, 'weaponTrial');
    const measures = STRONGER * wallOf(trialStage(levelOf(id)));
    const [first, ...waves] = WAVES.map(row => grown(troop(row), measures));
    const isVictory = ({ beaten }: { beaten: number }) => beaten > 0;
    const { report, beaten } = fight(armyOf(role), first, {
      type: BATTLE.weaponTrial,
      random: realm.random,
      waves,
      isVictory,
    });
    const earlier = mine.best[id] ?? { lv: 0, seconds: 0 };
    const seconds = lengthOf(report);
    const isBetter = beaten > earlier.lv || (beaten === earlier.lv && seconds < earlier.seconds);
    if (beaten && isBetter) mine.best[id] = { lv: beaten, seconds };
    mine.unseen = rewardsFor(id, beaten, earlier.lv < FLOORS);
    trade(player, { give: mine.unseen });
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** A defeat brings nothing, but an answer all the same. */
answer(WeaponFight.MsgWeaponEndFightReq, player => {
  const mine = trial(player.role);
  showGains(player, mine.unseen, BATTLE.weaponTrial);
  mine.unseen = [];
});

answer(
  WeaponFight.MsgWeaponFightMopUpReq,
  whileOpen(BUTTON.weaponTrial, (player, { id = 0 }) => {
    const best = trial(player.role).best[id];
    if (!best) throw new Refusal();
    const list = rewardsFor(id, best.lv);
    spend(player, COUNTER.weaponTrial);
    deed(player, 'weaponTrial');
    trade(player, { take: [{ id: CURRENCY.gold, count: numbersIn(SETTING.trialSweepingPrice)[0] }], give: list });
    showGains(player, list, BATTLE.weaponTrial);
  }),
);

// ---- rankings, one for each level

/** Types of rankings are numbered like the levels, and this more. */
const RANKINGS = 200;
/** Of the campaign: so many stages less cost a floor. */
const STAGES_A_FLOOR = 5;
const [SHORTEST, SPAN] = [35, 60];

/** How far one of the world's people has come there. */
function bestOf({ roleId, passLv }: MadeUp, id: number): Best {
  const floors = FLOORS - Math.max(0, Math.ceil((trialStage(levelOf(id)) - passLv) / STAGES_A_FLOOR));
  return { lv: Math.max(0, floors), seconds: SHORTEST + Math.floor(SPAN * Math.sqrt(dice(roleId + id)())) };
}

seen(
  'trialBest',
  role => {
    const { best } = trial(role);
    return id => best[id] ?? { lv: 0, seconds: 0 };
  },
  person => id => bestOf(person, id),
);

rankedBy(
  type => !!table('weaponfight')[type - RANKINGS],
  ({ realm, serverId }, type) => {
    const id = type - RANKINGS;
    const value = ({ trialBest }: Person) => {
      const { lv, seconds } = trialBest(id);
      return lv && lv + 1 / (1 + seconds);
    };
    return ranking(realm.people.on(serverId), type, value).map(entry => {
      const { lv, seconds } = realm.people.byId(entry.roleId)!.trialBest(id);
      return { ...entry, rankValue: [lv, 0, seconds] };
    });
  },
);
