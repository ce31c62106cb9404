import type { Role } from '../roles';
import { MadeUp } from './made_up';
import type { Person } from './person';
import { Played } from './played';

const views = new Map<keyof Person, (role: Role) => unknown>();

/** What others see of a role at hand. */
export const seenOf = <Name extends keyof Person>(role: Role, name: Name) => views.get(name)!(role) as Person[Name];

/**
 * Says what others see of everybody: of a role, by its parts alone, and of those whom the world made up. The feature
 * that owns it names it beside:
 *
 *     declare module '../../world/people/person' {
 *       interface Person {
 *         readonly cups: number;
 *       }
 *     }
 *     seen('cups', role => teaHouse(role).drunk, ({ life }) => Math.floor(3 * life.day));
 */
export function seen<Name extends keyof Person>(
  name: Name,
  ofRole: (role: Role) => Person[Name],
  ofMadeUp: (person: MadeUp) => Person[Name],
): void {
  views.set(name, ofRole);
  Object.defineProperty(Played.prototype, name, {
    get(this: Played) {
      return this.look(name, ofRole);
    },
  });
  Object.defineProperty(MadeUp.prototype, name, {
    get(this: MadeUp) {
      return ofMadeUp(this);
    },
  });
}
