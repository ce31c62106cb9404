import type { Growth } from '../../content/rules/attributes';
import { along, type Curve } from '../../content/rules/curve';
import { STUDY_QUALITY, strengthened, type Track, tracks } from '../../content/rules/tracks';
import type { Fighter } from '../../server/game/battle/fighter';
import { table } from '../../server/world/tables';
import { hero } from './heroes';

/** What sets, talents, links and chains add to everything, by the level of who has them. */
const BONUSES: Curve = [
  [40, 0.01],
  [64, 0.02],
  [79, 0.07],
  [98, 0.12],
  [120, 0.22],
  [161, 0.29],
  [192, 0.32],
];

/** How far a player has raised everything, and how strong that makes its heroes. */
export class Raised {
  stage = 0;
  level = 1;
  strengthen = 0;
  rank = 0;
  star = 0;
  study = 0;
  /** Quality of the gear. */
  quality = 2;
  hall = 1;
  readonly steps = new Map<Track, number>(Object.values(tracks).map(track => [track, 0]));

  has = ({ level = 0, stage = 0 }: Track) => this.level >= level && this.stage >= stage;

  /** Steps on all tracks that are open. */
  get open(): Track[] {
    return [...this.steps.keys()].filter(this.has);
  }

  /** The heroes in battle; if need be without one of the things that make them strong. */
  army(lineup: readonly number[], without?: string): Fighter[] {
    const equipment = without === 'equipment' || this.level < 3 ? 0 : strengthened(this.strengthen, this.quality);
    const city = without === 'city' ? 0 : 0.16 * (this.hall - 1);
    const flat = this.sum('flat', without) + equipment + city;
    const rate = (1 + this.sum('rate', without)) * (1 + along(BONUSES, this.level));
    const raise = (own: number, measure: number) => (own + flat * measure) * rate;
    return lineup.map((card, place) => hero(place + 1, card, this.growth(card, without), raise));
  }

  private growth(card: number, without?: string): Growth {
    const grown = (name: string, value: number) => (without === name ? 0 : value);
    return {
      lv: grown('level', this.level - 1) + 1,
      rank: grown('rank', this.rank),
      star: grown('star', this.star),
      study: table('card')[card].quality! < STUDY_QUALITY ? 0 : grown('study', this.study),
      awaken: 0,
    };
  }

  private sum(kind: 'flat' | 'rate', without?: string): number {
    const counted = this.open.filter(({ group }) => group !== without);
    return counted.reduce((sum, track) => sum + (track[kind]?.(this.steps.get(track)!, this.quality) ?? 0), 0);
  }
}
