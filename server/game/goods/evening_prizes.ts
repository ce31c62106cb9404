import { DAY, SECOND } from '../../world/clock';
import { refreshOf } from '../../world/refreshes';
import { part, type Role } from '../../world/roles';
import { eachRefresh, greet } from '../arrival';
import type { Game } from '../game';
import { post } from '../social/mail';
import { rewardsOf } from './gains';

/** What somebody gets for where they stand: nothing, or a row of `reward`. */
interface Standing {
  title: string;
  text: string;
  reward: number;
}

type Prize = (game: Game, role: Role) => Standing | undefined;

/** Row of `refreshlist`. */
const EVENING = 18;
/** Who was away for longer gets no more. */
const MOST_EVENINGS = 7;

const prizes: Prize[] = [];
const paid = part('eveningPrizes', ({ created }) => ({ until: created }));

/** Pays who stands somewhere each evening, by mail. */
export function eveningPrize(prize: Prize): void {
  prizes.push(prize);
}

/** Whatever moves a role pays it first: until then it has stood where it stands now. */
export function payPrizes(game: Game, role: Role): void {
  const { since } = refreshOf(EVENING, game.realm.clock);
  const evenings = Math.min(MOST_EVENINGS, Math.ceil(((since - paid(role).until) * SECOND) / DAY));
  if (evenings <= 0) return;
  paid(role).until = since;
  for (const prize of prizes) {
    const standing = prize(game, role);
    if (!standing) continue;
    const { title: titleStr, text, reward } = standing;
    const letter = { titleStr, str: [text], attach: rewardsOf(reward) };
    for (let evening = 0; evening < evenings; evening++) post(game, role, letter);
  }
}

greet(({ game, role }) => payPrizes(game, role));
eachRefresh(EVENING, ({ game, role }) => payPrizes(game, role));
