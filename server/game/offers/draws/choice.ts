/*
 * Lets a player fill a ring with things picked from four tiers and draw from it with turns earned
 * by spending gold. Spending updates the stored state, and the requests then lead from choosing
 * through drawing to a paid reset, each checking the status that `viewOf` derives. `stateOf` works
 * out the present state without storing it, and `save` writes it into the role's kept record.
 * Turns left over from an earlier season are made by `mailLate` and sent as a letter, so it has to
 * run before `save` replaces that season's numbers.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { choice as rules } from '../../../../content/rules/activities/choice';
import { firstDayOf, season } from '../../../world/calendar';
import { oneOf } from '../../../world/random';
import { part } from '../../../world/roles';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { doneBy, onDeed } from '../../deeds';
import { trade } from '../../goods/trade';
import { distinct } from '../../lists';
import { isFunctionOpen, whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { byMail, type Owner, roundOf } from '../late';
import { each } from './rings';

const { Activity } = proto;
const { choice: actId } = ACTIVITY;

/**
 * Used both for the published rules and for the reset itself, so that what is told and what is
 * taken agree.
 */
const RESET_PRICE = 100;
/** So much gold that is spent brings a draw. */
const GOLD_A_DRAW = 100;
/** Not chosen yet, there is something to draw, all is drawn. */
const [TO_CHOOSE, DRAWING, DRAWN] = [0, 1, 2];

/** From each tier the player picks so many things. */
const TIERS = [
  { picks: 1, things: each(150, ITEM.eliteOrder, ITEM.scholarCard, ITEM.darkIron, ITEM.diviningSticks) },
  {
    picks: 2,
    things: each(
      50,
      ITEM.rankPill,
      ITEM.refiningStone,
      ITEM.swordStone,
      ITEM.soulEssence,
      ITEM.starJade,
      ITEM.quenchingOil,
    ),
  },
  {
    picks: 4,
    things: each(
      20,
      ITEM.martialNotes,
      ITEM.jadeSand,
      ITEM.whettingSand,
      ITEM.soulSand,
      ITEM.rankPill,
      ITEM.refiningStone,
      ITEM.halter,
      ITEM.diviningStone,
    ),
  },
  {
    picks: 7,
    things: each(
      10,
      ITEM.starJade,
      ITEM.goldThread,
      ITEM.swordStone,
      ITEM.soulEssence,
      ITEM.martialNotes,
      ITEM.quenchingOil,
      ITEM.horseshoe,
      ITEM.diviningStone,
      ITEM.rankPill,
      ITEM.refiningStone,
    ),
  },
];

season({
  actId,
  every: 'month',
  from: 22,
  to: 24,
  rules: [
    rules.reset({ gold: RESET_PRICE }),
    ...TIERS.flatMap(({ picks, things }, place) => {
      // Tiers count from 1 here, as `quality` does in the request that chooses.
      const tier = { tier: place + 1, picks };
      return [rules.tier(tier), rules.prizes(tier, things)];
    }),
  ],
});

/**
 * `turn` changes `isDrawn` in place, and copies of the state share these objects, so a mark
 * reaches the kept ring.
 */
interface Slot {
  prize: Common.Reward;
  isDrawn: boolean;
}

const slotOf = ([id, count]: readonly [id: number, count: number]): Slot => ({ prize: { id, count }, isDrawn: false });
/** For who has never chosen. */
const firstOnes = () => TIERS.flatMap(({ picks, things }) => things.slice(0, picks).map(slotOf));

/** Draws that were earned and made in a season, and what is on the ring. */
const kept = part('choice', () => ({ season: '', earned: 0, used: 0, slots: [] as Slot[] }));
type State = ReturnType<typeof kept>;

/**
 * Earned turns are counted afresh from the gold spent since the season's first day, so 250 gold
 * gives 2. A record of another season yields no used turns and an empty ring, but stays stored
 * until `save`.
 */
function stateOf(owner: Owner): State {
  const own = kept(owner.role);
  const season = roundOf(owner, actId);
  const earned = season ? Math.floor(doneBy(owner.role, 'spent', firstDayOf(season)) / GOLD_A_DRAW) : 0;
  return own.season === season ? { ...own, earned } : { season, earned, used: 0, slots: [] };
}
/**
 * Returns the kept record itself, not a copy, so later changes to the result are stored too.
 */
const save = ({ role }: Owner, state: State) => Object.assign(kept(role), state);

/** One of what is left; all of it is equally rare. */
function turn({ realm }: Owner, slots: readonly Slot[]): Common.Reward | undefined {
  const left = slots.filter(({ isDrawn }) => !isDrawn);
  const drawn = oneOf(left, realm.random);
  if (drawn) drawn.isDrawn = true;
  return drawn?.prize;
}

const mailLate = byMail('随心选', owner => {
  const late = kept(owner.role);
  // A season that still runs owes nothing yet; its turns can still be made by hand.
  if (late.season === roundOf(owner, actId)) return [];
  const slots = late.slots.length ? late.slots : firstOnes();
  // Relies on the `earned` that was stored at the latest saving, since the season's own count is
  // no longer worked out here.
  const left = Math.max(0, late.earned - late.used);
  // Marking all as used before the prizes are drawn keeps a second call from paying again.
  late.used = late.earned;
  // Turns beyond the ring bring nothing. With 15 left and 3 of 14 slots drawn, 14 turns are tried,
  // 11 bring a prize and the other 3 fall out through `flat`.
  return Array.from({ length: Math.min(left, slots.length) }, () => turn(owner, slots) ?? []).flat();
});

function viewOf(player: Player) {
  const { earned, used, slots } = stateOf(player);
  const isLeft = slots.some(({ isDrawn }) => !isDrawn);
  return {
    status: isLeft ? DRAWING : slots.length ? DRAWN : TO_CHOOSE,
    count: Math.max(0, earned - used),
    rewardList: slots.map(({ prize, isDrawn }) => ({ reward: [prize], status: Number(isDrawn) })),
  };
}

const tell = (player: Player) => player.send(Activity.MsgChoiceRwdInfoRsp, viewOf(player));
answer(Activity.MsgChoiceRwdInfoReq, tell);

/** An empty list does not travel: the client would keep what was on the ring, did the first message not clear it. */
function tellAnew(player: Player): void {
  const view = viewOf(player);
  if (!view.rewardList.length) player.send(Activity.MsgUpdataChoiceRsp, view);
  tell(player);
}
eachMorning(tellAnew);

onDeed((player, kind) => {
  if (kind !== 'spent' || !roundOf(player, actId) || !isFunctionOpen(player, BUTTON.choice)) return;
  // Must come before the saving below, which overwrites the old season's turns and ring.
  mailLate(player);
  // Stores the new count of earned turns, which `mailLate` needs once the season is over.
  save(player, stateOf(player));
  tell(player);
});

answer(
  Activity.MsgGetChoiceRwdReq,
  whileRuns(actId, BUTTON.choice, (player, { list = [] }) => {
    if (viewOf(player).status !== TO_CHOOSE) throw new Refusal();
    // The key joins tier and position, so a thing that lies in two tiers, like the rank pill, may
    // be picked from both.
    distinct(list.map(({ quality, pos }) => `${quality} ${pos}`));
    const slots = TIERS.flatMap(({ picks, things }, tier) => {
      const picked = list.filter(({ quality }) => quality === tier + 1);
      if (picked.length !== picks) throw new Refusal(ErrorId.NothingChosen);
      // Positions count from 1; a missing one becomes 0 and finds nothing, which `existing`
      // refuses.
      return picked.map(({ pos = 0 }) => slotOf(existing(things[pos - 1])));
    });
    save(player, { ...stateOf(player), slots });
    tell(player);
  }),
);

answer(
  Activity.MsgDrawChoiceRwdReq,
  whileRuns(actId, BUTTON.choice, player => {
    const { status, count } = viewOf(player);
    if (status !== DRAWING) throw new Refusal();
    if (!count) throw new Refusal(ErrorId.UsedUp);
    // Brings the stored count up to date and yields the live record, so the turn used and the slot
    // marked below are both kept.
    const own = save(player, stateOf(player));
    own.used++;
    const reward = [existing(turn(player, own.slots))];
    trade(player, { give: reward });
    player.send(Activity.MsgUpdataChoiceRsp, { ...viewOf(player), reward });
  }),
);

answer(
  Activity.MsgRefreshChoiceReq,
  whileRuns(actId, BUTTON.choice, player => {
    if (viewOf(player).status !== DRAWN) throw new Refusal();
    trade(player, { take: [{ id: CURRENCY.gold, count: RESET_PRICE }] });
    // Only the ring is emptied; used turns stay counted, so those left over serve the next ring.
    save(player, { ...stateOf(player), slots: [] });
    tellAnew(player);
  }),
);
