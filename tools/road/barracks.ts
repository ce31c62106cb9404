import { outcome } from '../../content/rules/draws';
import { FRONT_TO_BACK, TEAM_SIZE } from '../../content/rules/economy';
import { table } from '../../server/world/tables';

/** Every tenth draw is an orange hero. */
const SURE = 10;

const rowOf = (card: number) => table('card')[card];

/** The heroes of a player: the own one, two companions, and who is drawn. */
export class Barracks {
  readonly team = [10001, 10116, 10115];
  /** The team as it stands in battle. */
  lineup = this.team;
  private drawn = 0;

  constructor(private readonly random: () => number) {}

  get qualities(): number[] {
    return this.team.map(card => rowOf(card).quality!);
  }

  draw(): void {
    const quality = ++this.drawn % SURE ? outcome(table('draw')[1].chances!, this.random()) : 5;
    const pool = Object.entries(table('card')).filter(([, row]) => !row.lead && row.quality === quality);
    this.recruit(Number(pool[Math.floor(this.random() * pool.length)][0]));
  }

  /** Takes the place of the weakest, unless that one is as good. */
  recruit(card: number): void {
    if (this.team.includes(card)) return;
    const quality = (id: number) => rowOf(id).quality!;
    const weakest = this.team.slice(1).sort((one, other) => quality(one) - quality(other))[0];
    if (this.team.length < TEAM_SIZE) this.team.push(card);
    else if (quality(card) > quality(weakest)) this.team[this.team.indexOf(weakest)] = card;
    this.regroup(false);
  }

  /** Who has lost tries another line-up now and then. */
  regroup(isTrial: boolean): void {
    const place = (card: number) => (isTrial ? this.random() : FRONT_TO_BACK.indexOf(rowOf(card).type!));
    const places = new Map(this.team.map(card => [card, place(card)]));
    this.lineup = this.team.toSorted((one, other) => places.get(one)! - places.get(other)!);
  }
}
