import { HERO } from '../../content/names';
import { outcome } from '../../content/rules/draws';
import { FRONT_TO_BACK, TEAM_SIZE } from '../../content/rules/economy';
import { rewardsOf } from '../../server/game/goods/gains';
import { oneOf } from '../../server/world/random';
import { table } from '../../server/world/tables';

/** Every tenth draw is an orange hero. */
const SURE = 10;
const ORANGE = 5;

const rowOf = (card: number) => table('card')[card];
const qualityOf = (card: number) => rowOf(card).quality!;

/** Heroes of one's choice. */
const offers = Object.values(table('mall')).flatMap(({ costtype, cost = 0, itemModelId }) => {
  const [{ id: card }] = rewardsOf(itemModelId!);
  return table('card')[card] ? { card, costtype, cost } : [];
});

/** The heroes of a player: the own one, two companions, and who is drawn. */
export class Barracks {
  readonly team = [HERO.ownSpear, HERO.ganNing, HERO.sunShangxiang];
  /** The team as it stands in battle. */
  lineup = this.team;
  /** All others. */
  private readonly reserve: number[] = [];
  private drawn = 0;

  constructor(private readonly random: () => number) {}

  get qualities(): number[] {
    return this.team.map(qualityOf);
  }

  draw(): void {
    const quality = ++this.drawn % SURE ? outcome(table('draw')[1].chances!, this.random()) : ORANGE;
    const pool = Object.entries(table('card')).filter(([, row]) => !row.lead && row.quality === quality);
    this.recruit(Number(oneOf(pool, this.random)[0]));
  }

  /** Takes the next better hero as soon as there are enough points of a kind, and gives the price. */
  choose(points: number, owned: number): number {
    const isBetter = (card: number) => qualityOf(card) > qualityOf(this.weakest) && !this.has(card);
    const [next] = offers
      .filter(({ card, costtype }) => costtype === points && isBetter(card))
      .sort((one, other) => one.cost - other.cost);
    if (!next || next.cost > owned) return 0;
    this.recruit(next.card);
    return next.cost;
  }

  /** Takes the place of the weakest, unless that one is as good. */
  recruit(card: number): void {
    if (this.has(card)) return;
    const { weakest } = this;
    if (this.team.length < TEAM_SIZE) this.team.push(card);
    else {
      this.reserve.push(card);
      if (qualityOf(card) > qualityOf(weakest)) this.replace(weakest, card);
    }
    this.regroup(false);
  }

  /** Who has lost tries another line-up now and then, with somebody else in it who is as good. */
  regroup(isTrial: boolean): void {
    const others = this.reserve.filter(card => qualityOf(card) === qualityOf(this.weakest));
    if (isTrial && others.length) this.replace(this.weakest, oneOf(others, this.random));
    const place = (card: number) => (isTrial ? this.random() : FRONT_TO_BACK.indexOf(rowOf(card).type!));
    const places = new Map(this.team.map(card => [card, place(card)]));
    this.lineup = this.team.toSorted((one, other) => places.get(one)! - places.get(other)!);
  }

  private has(card: number): boolean {
    return this.team.includes(card) || this.reserve.includes(card);
  }

  /** Of the worst ones that who came first. */
  private get weakest(): number {
    return this.team.slice(1).sort((one, other) => qualityOf(one) - qualityOf(other))[0];
  }

  private replace(card: number, other: number): void {
    this.reserve.splice(this.reserve.indexOf(other), 1, card);
    this.team.splice(this.team.indexOf(card), 1);
    this.team.push(other);
  }
}
