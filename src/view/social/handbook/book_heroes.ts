import { Config } from '../../../tables/config';
import type { BookGroup } from './common_book_unit';

/** All heroes of a job, or of every job without one; nobody plays the lead but the player. */
function heroesOf(job: number): number[] {
  const cards = Object.entries(Config('card') ?? {});
  return cards.filter(([, { lead, type }]) => !lead && (!job || type === job)).map(([id]) => Number(id));
}

/** Whom the handbook shows of a job, the best first, and how many of them the player has ever had. */
export function bookOf(job: number, met: readonly number[]) {
  const heroes = heroesOf(job).map(id => ({ id, isMet: met.includes(id) }));
  const groups = new Map<number, BookGroup['heroes'][number][]>();
  for (const hero of heroes) {
    const quality = Config('card')?.[hero.id]?.quality ?? 1;
    groups.set(quality, [...(groups.get(quality) ?? []), hero]);
  }
  return {
    groups: [...groups].sort(([one], [other]) => other - one).map(([quality, list]) => ({ quality, heroes: list })),
    owned: heroes.filter(({ isMet }) => isMet).length,
    all: heroes.length,
  };
}
