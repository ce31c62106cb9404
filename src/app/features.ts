import { collect } from '../lib/collect';
import { type BattleKind, useBattles } from '../mgrs/battle/kinds';
import { addBadges, type Badges } from '../mgrs/redpoint/keys';

// What features say of themselves beside their views, for managers that know no view.

type Files<T> = Record<string, Record<string, T>>;

const battles: Files<BattleKind> = import.meta.glob('../view/**/battles.ts', { eager: true, import: 'battles' });
const badges: Files<Badges[number]> = import.meta.glob('../view/**/badges.ts', { eager: true, import: 'badges' });

useBattles(collect(battles));
addBadges(collect(badges));
