import { bounty, DAILY_VALUE, TEAM_SIZE } from '../../content/rules/economy';
import { wornOn } from '../../content/rules/road';
import {
  levelPrice,
  rankPrice,
  starPrice,
  stepPrice,
  strengthenPrice,
  studyPrice,
  type Track,
} from '../../content/rules/tracks';
import { dice } from '../../server/world/random';
import { table } from '../../server/world/tables';
import { Barracks } from './barracks';
import { City } from './city';
import { battle, garrison, STAGES } from './enemies';
import { Raised } from './raised';

const MINUTES_A_DAY = 1440;
/** Things that are done daily: dungeons, arenas, buildings, legion. */
const ERRANDS = 20;
const MINUTES_OF_ERRAND = 1.2;
const DRAW = 100;
const GEAR = 24;

type Stock = 'exp' | 'coin' | 'pills' | 'jade' | 'scrolls' | Track;

export class Player extends Raised {
  day = 1;
  private readonly random = dice(7);
  private readonly barracks = new Barracks(this.random);
  private readonly city = new City();
  private readonly stock = new Map<Stock, number>([
    ['exp', 5000],
    ['coin', 100_000],
    ['pills', 40],
    ['jade', 10],
    ['scrolls', 20],
  ]);
  private draws = 11;
  private errands = 0;

  /** `bought`: the value in gold of what it buys a day. */
  constructor(private readonly bought = 0) {
    super();
  }

  fighters(without?: string) {
    return this.army(this.barracks.lineup, without);
  }

  /** The functions that `buttonsort` has opened; activities have their own days. */
  get functions(): string[] {
    const rows = Object.values(table('buttonsort')).filter(({ activityId, key }) => key && !activityId);
    const reached = { 1: this.level, 2: this.stage, 3: this.stage };
    const open = rows.filter(({ openType, key = [] }) => {
      return reached[openType as 1] >= key[0] && (openType !== 3 || this.day >= key[1]);
    });
    return open.map(({ name = '' }) => name);
  }

  /** How much more it gets of everything than who pays nothing. Offers have limits, so it is never more than three times. */
  private get wealth(): number {
    const materials = this.open.length + 3;
    return Math.min(3, 1 + (2 * this.bought) / 3 / (DAILY_VALUE * bounty(this.stage) * materials));
  }

  /** The march goes on by night. */
  sleep(): void {
    this.day++;
    this.earn(MINUTES_A_DAY);
    this.draws += 3 + this.bought / 3 / DRAW;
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
        this.claim();
        won.push([this.stage, minute + spent]);
      } else {
        this.barracks.regroup(this.random() < 0.5);
        if (this.errands < ERRANDS) spent += this.errand();
        else lost++;
      }
      minute += spent;
      this.earn(spent);
    }
    while (this.errands < ERRANDS) this.errand();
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
    this.gain('exp', 22 * (this.stage + 1) ** 1.3 * minutes);
    this.gain('coin', 25 * (this.stage + 1) ** 1.2 * minutes);
  }

  /** Gives the minutes that it takes. */
  private errand(): number {
    this.errands++;
    const part = (this.wealth * bounty(this.stage)) / ERRANDS;
    for (const track of this.open) this.gain(track, track.daily * part);
    this.gain('pills', 30 * part);
    this.gain('jade', 10 * part);
    this.gain('scrolls', 30 * part);
    this.earn(5);
    return MINUTES_OF_ERRAND;
  }

  /** Raises whatever it can pay for, everywhere alike. */
  private grow(): void {
    for (; this.draws >= 1; this.draws--) this.barracks.draw();
    const { qualities } = this.barracks;
    this.quality = wornOn(this.day * this.wealth);
    const teamPrice = () => qualities.reduce((sum, quality) => sum + levelPrice(this.level, quality), 0);
    while (this.level < 200 && this.pay('exp', teamPrice())) this.level++;
    // the other half of the coin goes elsewhere
    while (this.strengthen < this.level && this.pay('coin', 2 * GEAR * strengthenPrice(this.strengthen + 1))) {
      this.strengthen++;
    }
    while (this.rank < 15 && this.pay('pills', TEAM_SIZE * rankPrice(this.rank + 1))) this.rank++;
    while (this.star < 10 && this.pay('jade', TEAM_SIZE * starPrice(this.star + 1))) this.star++;
    while (this.study < 50 && this.pay('scrolls', TEAM_SIZE * studyPrice(this.study + 1))) this.study++;
    for (const [track, reached] of this.steps) {
      let step = reached;
      while (step < track.cap && this.pay(track, track.pieces * stepPrice(track, step + 1))) step++;
      this.steps.set(track, step);
    }
  }

  /** The milestones of the campaign. */
  private claim(): void {
    const reached = Object.values(table('mainpassrwd')).filter(({ condition }) => condition === this.stage);
    for (const { value } of reached.flatMap(({ reward }) => reward as { value: string }[])) {
      const [id, count] = value.split(':').map(Number);
      const thing = ({ 4: 'coin', 1002: 'pills', 1144: 'jade' } as const)[id];
      if (thing) this.gain(thing, count);
      if (id === 1019) this.draws += count;
      if (table('card')[id]) this.barracks.recruit(id);
    }
  }
}
