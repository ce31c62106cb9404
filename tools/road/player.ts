import type { Common } from '../../content/made/messages';
import { CURRENCY, ITEM } from '../../content/names';
import { bounty, DAILY_VALUE, TEAM_SIZE } from '../../content/rules/economy';
import {
  levelPrice,
  rankPrice,
  STRENGTHENED,
  starPrice,
  stepPrice,
  strengthenPrice,
  studyPrice,
  type Track,
} from '../../content/rules/tracks';
import { itemValue } from '../../content/rules/values';
import type { ButtonsortRow } from '../../content/tables/main/guide.rows';
import { dice } from '../../server/world/random';
import { table } from '../../server/world/tables';
import { Barracks } from './barracks';
import { City } from './city';
import { battle, garrison, STAGES } from './enemies';
import { ERRANDS, times } from './errands';
import { eventErrands } from './events';
import { firstVictories } from './first_victories';
import { boughtFor, qualityFor, useOf, wornValue } from './materials';
import type { Purse } from './purse';
import { Raised } from './raised';

const MINUTES_A_DAY = 1440;
/** Things that are done daily: dungeons, arenas, buildings, legion. */
const TIMES = 20;
const MINUTES_OF_ERRAND = 1.2;
/** Nobody is there for every war and every event: so much of all that there is comes in. */
const DONE = 0.8;
const DRAW = 100;
const GEAR = 24;
/** Both kinds of draws bring points: one each, and those of the elite so many. */
const POINTS_OF_ELITE = 10;
/** What heroes are raised with. */
const FOR_HEROES = [ITEM.martialNotes, ITEM.rankPill, ITEM.starJade];
/** The rest of the gold goes into more tries. */
const GOLD_FOR_DRAWS = 2 / 3;

type Stock = number | Track;

export class Player extends Raised {
  day = 1;
  private readonly random: () => number;
  private readonly barracks: Barracks;
  private readonly city = new City();
  private readonly stock = new Map<Stock, number>([
    [CURRENCY.experience, 5000],
    [CURRENCY.coin, 100_000],
    [ITEM.rankPill, 40],
    [ITEM.starJade, 10],
    [ITEM.martialNotes, 20],
  ]);
  private draws = 11;
  private errands = 0;
  /** Gold that all pieces of gear are worth that it has had. */
  private gear = 0;

  constructor(
    private readonly purse: Purse,
    luck: number,
  ) {
    super();
    this.random = dice(luck);
    this.barracks = new Barracks(this.random);
  }

  fighters(without?: string) {
    return this.army(this.barracks.lineup, without);
  }

  /** The functions that `buttonsort` has opened; activities have their own days. */
  get functions(): string[] {
    const rows = Object.values(table('buttonsort')).filter(({ activityId, key }) => key && !activityId);
    return rows.filter(row => this.isOpen(row)).map(({ name = '' }) => name);
  }

  private isOpen({ openType, key = [0] }: ButtonsortRow): boolean {
    const reached = openType === 1 ? this.level : this.stage;
    return reached >= key[0] && (openType !== 3 || this.day >= key[1]);
  }

  /** The march goes on by night. What was bought is there on the next day. */
  sleep(): void {
    this.receive(this.purse.brings(this.day));
    this.day++;
    this.earn(MINUTES_A_DAY);
    this.draws += 1 + this.purse.packs / 3 / DRAW;
    this.errands = 0;
  }

  /** Gives the minute in which each stage was won. */
  play(minutes: number): [stage: number, minute: number][] {
    const won: [number, number][] = [];
    let [minute, lost] = [0, 0];
    this.city.build(24 * (this.day - 1), minutes / 60);
    this.hall = this.city.buildings[0];
    while (minute < minutes && lost < 3 && this.stage < STAGES) {
      this.grow();
      const { isWon, seconds } = battle(this.fighters(), garrison(this.stage + 1), this.random);
      // battles are shown twice as fast from stage 5 on; a newcomer looks around between them
      let spent = ((this.day === 1 ? 55 : 25) + seconds / (this.stage < 5 ? 1 : 2)) / 60;
      if (isWon) {
        this.stage++;
        lost = 0;
        this.earn(5);
        this.receive(firstVictories(this.stage));
        won.push([this.stage, minute + spent]);
      } else {
        this.barracks.regroup(this.random() < 0.5);
        if (this.errands < TIMES) spent += this.errand();
        else lost++;
      }
      minute += spent;
      this.earn(spent);
    }
    while (this.errands < TIMES) this.errand();
    this.grow();
    return won;
  }

  private gain(thing: Stock, count: number): void {
    this.stock.set(thing, (this.stock.get(thing) ?? 0) + count);
  }

  private pay(thing: Stock, price: number): boolean {
    const owned = this.stock.get(thing) ?? 0;
    if (owned >= price) this.stock.set(thing, owned - price);
    return owned >= price;
  }

  /** What the stage yields. */
  private earn(minutes: number): void {
    const share = minutes * this.purse.marchShare(this.day);
    this.gain(CURRENCY.experience, 22 * (this.stage + 1) ** 1.3 * share);
    this.gain(CURRENCY.coin, 25 * (this.stage + 1) ** 1.2 * share);
  }

  /** Gives the minutes that it takes. */
  private errand(): number {
    this.errands++;
    const open = [...ERRANDS, ...eventErrands].filter(({ button }) => this.isOpen(table('buttonsort')[button]));
    for (const { brings } of open) this.receive(times(brings(this), DONE / TIMES));
    this.spend(this.purse.packs / TIMES);
    this.earn(5);
    return MINUTES_OF_ERRAND;
  }

  /** Puts each thing to its use. Half of what a shop is paid with goes into gear. */
  private receive(things: readonly Common.Reward[]): void {
    for (const thing of things) {
      const { id, count } = thing;
      const use = useOf(id);
      this.gear += wornValue(thing);
      if (use) this.gain(use.track, count * use.pieces);
      else if (id === CURRENCY.coin || FOR_HEROES.includes(id)) this.gain(id, count);
      else if (id === ITEM.recruitOrder) this.draws += count;
      else if (id === ITEM.eliteOrder) this.gain(ITEM.elitePoint, count * POINTS_OF_ELITE);
      else if (id === CURRENCY.gold) this.draws += (count * GOLD_FOR_DRAWS) / DRAW;
      else if (table('currency')[id]) {
        const offers = boughtFor(thing).filter(offer => this.has(useOf(offer.id)!.track));
        this.gear += (count * itemValue(id)) / 2;
        for (const offer of offers)
          this.gain(useOf(offer.id)!.track, (offer.count * useOf(offer.id)!.pieces) / 2 / offers.length);
      } else if (table('card')[id]) this.barracks.recruit(id);
      else this.gather(thing);
    }
  }

  /** So many tokens make a hero. */
  private gather({ id, count }: Common.Reward): void {
    const { effecttype, effectvalue = [] } = table('item')[id] ?? {};
    if (effecttype !== 'CHIP') return;
    const [tokens, card] = effectvalue as number[];
    this.gain(id, count);
    if (this.pay(id, tokens)) this.barracks.recruit(card);
  }

  /** Packs hold a little of everything. In all of them there is at most twice what the days bring anyway. */
  private spend(gold: number): void {
    const { open } = this;
    const kinds = open.length + FOR_HEROES.length + 1;
    const part = Math.min((2 * gold) / 3 / kinds, (2 * DAILY_VALUE * bounty(this.stage)) / TIMES);
    for (const track of open) this.gain(track, (part * track.daily) / DAILY_VALUE);
    for (const id of FOR_HEROES) this.gain(id, part / itemValue(id));
    this.gear += part;
  }

  /** Raises whatever it can pay for, everywhere alike. */
  private grow(): void {
    for (; this.draws >= 1; this.draws--) {
      this.barracks.draw();
      this.gain(CURRENCY.drawPoint, 1);
    }
    for (const points of [CURRENCY.drawPoint, ITEM.elitePoint]) {
      this.gain(points, -this.barracks.choose(points, this.stock.get(points) ?? 0));
    }
    const { qualities } = this.barracks;
    this.quality = Math.min(6, Math.max(2, qualityFor(this.gear)));
    const teamPrice = () => qualities.reduce((sum, quality) => sum + levelPrice(this.level, quality), 0);
    while (this.level < 200 && this.pay(CURRENCY.experience, teamPrice())) this.level++;
    // the other half of the coin goes elsewhere
    while (this.strengthen < STRENGTHENED && this.pay(CURRENCY.coin, 2 * GEAR * strengthenPrice(this.strengthen + 1))) {
      this.strengthen++;
    }
    while (this.rank < 15 && this.pay(ITEM.rankPill, TEAM_SIZE * rankPrice(this.rank + 1))) this.rank++;
    while (this.star < 10 && this.pay(ITEM.starJade, TEAM_SIZE * starPrice(this.star + 1))) this.star++;
    while (this.study < 50 && this.pay(ITEM.martialNotes, TEAM_SIZE * studyPrice(this.study + 1))) this.study++;
    for (const [track, reached] of this.steps) {
      let step = reached;
      while (step < track.cap && this.pay(track, track.pieces * stepPrice(track, step + 1))) step++;
      this.steps.set(track, step);
    }
  }
}
