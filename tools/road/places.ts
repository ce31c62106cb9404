import { HERO } from '../../content/names';
import { type Growth, UNTRAINED } from '../../content/rules/attributes';
import { FRONT_TO_BACK } from '../../content/rules/economy';
import { fight, Result } from '../../server/game/battle/fight';
import { dice, oneOf, shuffled } from '../../server/world/random';
import { table } from '../../server/world/tables';
import { hero } from './heroes';

const BATTLES = 2000;
const COMPANIONS = 5;
/** How far a hero may be off the others of his colour, in percent of the battles. */
export const BAND = 6;
/** A rate so many times as high wins about so many percent more. */
const EFFECT = 30;
const GROWTH: Growth = { ...UNTRAINED, lv: 100, rank: 9, star: 4, study: 10 };
const GEAR = 20;

const cards = table('card');
export const LEADS = [HERO.ownSpear, HERO.ownGuard, HERO.ownArcher, HERO.ownSage];
const ids = Object.keys(cards).map(Number);
const heroes = ids.filter(id => !cards[id].lead);
export const COLOURS = [7, 6, 5, 4, 3, 2];
export const ofColour = (quality: number) => heroes.filter(id => cards[id].quality === quality);

const fighters = new Map(ids.map(id => [id, hero(0, id, GROWTH, (own, measure) => 1.2 * own + GEAR * measure)]));
const jobPlace = (id: number) => FRONT_TO_BACK.indexOf(cards[id].type!);
const army = (team: number[]) =>
  team
    .toSorted((one, other) => jobPlace(one) - jobPlace(other))
    .map((id, place) => ({ ...fighters.get(id)!, pos: place + 1 }));

/** Percent of the battles that a team wins with one of these heroes in the place of one of the others. */
export function share(some: readonly number[], others: readonly number[], battles = BATTLES): number {
  const die = dice(1);
  let won = 0;
  for (let battle = 0; battle < battles; battle++) {
    const one = oneOf(some, die);
    const other = oneOf(
      others.filter(id => id !== one),
      die,
    );
    const lead = cards[one].lead ? [] : [oneOf(LEADS, die)];
    const free = [4, 5, 6, 7].flatMap(ofColour).filter(id => id !== one && id !== other);
    const rest = [...lead, ...shuffled(free, die)].slice(0, COMPANIONS);
    const { report } = fight(army([one, ...rest]), army([other, ...rest]), { type: 1, random: die });
    if (report.result === Result.Won) won++;
  }
  return (100 * won) / battles;
}

/** Who is out of his band, and the rate of his ultimate skill that brings him back. */
function tell(id: number, peers: readonly number[]): string {
  const { name, skill = [] } = cards[id];
  const won = share([id], peers);
  const told = `${name} ${won.toFixed(0)}`;
  if (Math.abs(won - 50) <= BAND) return told;
  const { coefficient = 0 } = table('skilllevel')[skill[0]];
  return `${told} (! ${skill[0]}: ${Math.round(coefficient * Math.exp((50 - won) / EFFECT))})`;
}

/** What heroes are worth: each in the place of others of his colour, and each colour in the place of the one below. */
export function tellPlaces(): void {
  console.log('own heroes:', LEADS.map(id => tell(id, LEADS)).join(', '));
  for (const quality of COLOURS) {
    const peers = ofColour(quality);
    const below = ofColour(quality - 1);
    const step = below.length ? `${share(peers, below).toFixed(0)} against the colour below; ` : '';
    console.log(`colour ${quality}: ${step}${peers.map(id => tell(id, peers)).join(', ')}`);
  }
}
