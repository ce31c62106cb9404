/*
 * Runs a monthly draw of heroes in which the player names one to hope for, who comes by a small
 * chance or for sure after enough draws. A request finds its price first, then draws by the grades
 * from `gradesOf`, trades, and only then counts towards the milestones. The chosen hero and the
 * day of the free draw are kept by role, while `luck` remembers the misses and `tally` the draws
 * made. Each change ends by sending the state anew.
 */
import type { Activity as Messages } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, HERO, ITEM } from '../../../../content/names';
import { heroFall as rules } from '../../../../content/rules/activities/hero_fall';
import { worth } from '../../../../content/rules/values';
import { season } from '../../../world/calendar';
import { part } from '../../../world/roles';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning, greet } from '../../arrival';
import { deed } from '../../deeds';
import { found } from '../../goods/draws';
import { readRewards } from '../../goods/gains';
import { owned, type Price, trade } from '../../goods/trade';
import { whileOpen, whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { type Grade, luck } from './luck';
import { tally } from './tally';

const { Activity } = proto;
const { heroFall: actId } = ACTIVITY;

/** Rows of `draw`, with the heroes that each brings. */
const ONCE = 13;
/**
 * Also the list of what may be asked for: a row that is not here is refused.
 */
const COUNTS: Record<number, number> = { [ONCE]: 1, 14: 10 };
/** The player hopes for one of these; without a word it is the first. */
const HEROES = [HERO.guanYu, HERO.liuBei, HERO.caoCao, HERO.zhouYu, HERO.zhugeLiang];
const [BLUE, PURPLE, ORANGE, RED, GOLDEN] = [3, 4, 5, 6, 7];
/** How often the chosen hero comes, in percent, and after how many draws for sure. */
const HOPES: Record<number, Pick<Grade<number>, 'chance' | 'sure'>> = {
  [RED]: { chance: 1, sure: 80 },
  [GOLDEN]: { chance: 1 / 3, sure: 240 },
};
/**
 * Percent for each quality, rarer first; what is left to a hundred goes to blue.
 */
const OTHERS = [
  [ORANGE, 12],
  [PURPLE, 30],
];

season({
  actId,
  every: 'month',
  from: 8,
  to: 12,
  rules: [
    rules.milestone({ goal: 10 }, worth(60, ITEM.rankPill)),
    rules.milestone({ goal: 30 }, [[ITEM.recruitOrder, 2]]),
    rules.milestone({ goal: 60 }, [[ITEM.recruitOrder, 3]]),
    rules.milestone({ goal: 100 }, [[ITEM.guanYuToken, 10]]),
    rules.milestone({ goal: 200 }, [[ITEM.guanYuToken, 20]]),
    ...HEROES.map(id => rules.hero({ id })),
  ],
});

const { draw, missed } = luck('HeroFall');
const drawn = tally({ actId, rule: rules.milestone, letter: '名将天降' });
/** The chosen hero, and the day of the latest free draw. */
const hopes = part('heroFall', () => ({ hero: HEROES[0], freeDay: 0 }));

const qualityOf = (hero: number) => table('card')[hero].quality!;
const hopeOf = ({ role }: Player) => HOPES[qualityOf(hopes(role).hero)];
const hasFreeDraw = ({ role, realm }: Player) => hopes(role).freeDay !== realm.clock.day();
/**
 * Rows without a card are skipped, as an empty list vanishes in `flatMap`.
 */
const heroesOf = (quality: number) =>
  Object.values(table('drawshow')).flatMap(({ card }) => (card && qualityOf(card) === quality ? card : []));

/**
 * The order is from rare to common, because `luck` takes the index as the rank. The chosen hero
 * must stay first: `missed` is asked without a grade in `tell` and so reads index 0.
 */
function gradesOf(player: Player): Grade<number>[] {
  const hope = hopeOf(player);
  const others = OTHERS.map(([quality, chance]) => ({ chance, prizes: heroesOf(quality) }));
  // With a red hero that is 100 - 1 - 42 = 57 percent for blue.
  const rest = 100 - hope.chance - others.reduce((sum, { chance }) => sum + chance, 0);
  return [{ ...hope, prizes: [hopes(player.role).hero] }, ...others, { chance: rest, prizes: heroesOf(BLUE) }];
}

const stepsOf = (player: Player): Messages.KeyStatus[] =>
  drawn.states(player).map(({ status }, place) => ({ key: place + 1, status }));

/**
 * After 100 misses with a golden hero, turning to a red one gives 80 - 100, which is shown as 1:
 * the next draw brings him.
 */
function tell(player: Player): void {
  player.send(Activity.MsgDrawHeroInfoRsp, {
    // whoever turns to a hero who is sure sooner may have waited for longer
    count: Math.max(1, hopeOf(player).sure! - missed(player)),
    times: drawn.count(player),
    free: hasFreeDraw(player) || owned(player, ITEM.heroCard) ? 1 : 0,
    bitRwd: hopes(player.role).hero,
    rwdStatus: stepsOf(player),
  });
}
answer(Activity.MsgDrawHeroInfoReq, tell);
greet(tell);
eachMorning(tell);

answer(
  Activity.MsgDrawHeroReq,
  whileRuns(actId, BUTTON.heroFall, (player, { id = 0 }) => {
    const count = existing(COUNTS[id]);
    // An empty list counts as true, so a free draw does not fall through to the price in the
    // table. Ten at once never use the free draw or the single card.
    const take = (id === ONCE && freeDraw(player)) || readRewards(table('draw')[id].consume!);
    // One set of grades serves the whole batch, while the misses still move on with each draw
    // inside it.
    const grades = gradesOf(player);
    const give = Array.from({ length: count }, () => ({ id: draw(player, grades), count: 1 }));
    trade(player, { take, give });
    // Stands after the trade, so a draw that cannot be paid does not count towards a milestone.
    drawn.add(player, count);
    deed(player, 'recruitment', count);
    found(player, 'heavenlyHero', give);
    tell(player);
  }),
);

/** What a draw without gold takes, where there is one. */
function freeDraw(player: Player): Price[] | undefined {
  // The free draw of the day goes first; a card is touched only once that is gone.
  if (!hasFreeDraw(player)) return owned(player, ITEM.heroCard) ? [{ id: ITEM.heroCard, count: 1 }] : undefined;
  // Asking for the price already uses up the day's free draw, so this may be called only when a
  // draw follows.
  hopes(player.role).freeDay = player.realm.clock.day();
  return [];
}

answer(
  Activity.MsgUpdateBitRwdReq,
  whileRuns(actId, BUTTON.heroFall, (player, { id = 0 }) => {
    if (!HEROES.includes(id)) throw new Refusal(ErrorId.Missing);
    // Only the choice changes; misses gathered so far count on for the new hero.
    hopes(player.role).hero = id;
    tell(player);
  }),
);

// Bound to the open function and not to the running season, unlike the draw and the choice above.
answer(
  Activity.MsgDrawHeroRwdReq,
  whileOpen(BUTTON.heroFall, (player, { pos = 0 }) => {
    drawn.claim(player, pos);
    player.send(Activity.MsgDrawHeroRwdRsp, { rwdStatus: stepsOf(player) });
  }),
);
