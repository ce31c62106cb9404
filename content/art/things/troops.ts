/*
 * Builds one lookup table of soldier badges, filled as the module loads. Both sources, the product
 * of kinds and ranks and the entries of the JSON file, pass through the same function, which lays
 * the equipment of the kind over the looks of the rank and then what an entry has of its own.
 * Famous entries come last in the table, so one with the name of a ranked troop would replace it.
 */
import type { Dyes } from '../dye';
import type { Hero } from '../figures/figure';
import type { Badge } from './badge';
import type { Mount } from './mount';
import named from './troops.json';

/** What each kind of troops holds; the medallion's shape tells the kind. */
const KINDS: Record<string, Pick<Badge, 'held' | 'hold' | 'weapon'>> = {
  shield: { held: 'off-tower', weapon: 'saber' },
  spear: { held: 'wpn-spear', hold: [-42, 2, -7, 0.23] },
  bow: { held: 'wpn-bow', hold: [-37, 14, -8, 0.27] },
  horse: { held: 'wpn-spear', hold: [-46, 2, -7, 0.23] },
};

/**
 * An entry's position gives its rank: rank 1 reads index 0, so inserting or moving one changes the
 * looks of those after it. The horse is used for the kind `horse` alone.
 */
interface Rank {
  helm: string;
  body: string;
  dye: Dyes;
  rim: string;
  horse: Mount;
}

/**
 * Replaces the default `wear` of a mount instead of adding to it, which is why the bridle is
 * listed again.
 */
const MAIL = ['bridle', 'bard-face', 'bard-neck'];

/** Helmet, armour, rim and horse of each rank, which is the quality. */
const RANKS: Rank[] = [
  {
    helm: 'band',
    body: 'tunic',
    dye: { band: '#9fb8a0', cloth: '#5a8a8e' },
    rim: '#d8ccae',
    horse: { mane: 'short', dye: { coat: '#a8673c' } },
  },
  {
    helm: 'iron',
    body: 'tunic',
    dye: { metal: '#b0a090', cloth: '#a8543a' },
    rim: '#c08a5a',
    horse: { mane: 'short', dye: { coat: '#8a5a44' } },
  },
  {
    helm: 'iron',
    body: 'plate',
    dye: { metal: '#9aa8a8', cloth: '#a3472f' },
    rim: '#a8b4ba',
    horse: { mane: 'flow', dye: { coat: '#b0683a' } },
  },
  {
    helm: 'plume',
    body: 'plate',
    dye: { metal: '#c8d4d8', cloth: '#2f7f6a' },
    rim: '#dbe6ea',
    horse: { mane: 'flow', dye: { coat: '#5a4a4c', mane: '#2d2430' } },
  },
  {
    helm: 'wing',
    body: 'plate',
    dye: { metal: '#f0e2b0', cloth: '#27508e', plume: '#3b6fc0' },
    rim: '#f6d47a',
    horse: { mane: 'knot', dye: { coat: '#fbf6ea', mane: '#c8d8e0', mane2: '#8fb0c4' } },
  },
  {
    helm: 'lion',
    body: 'plate',
    dye: { metal: '#f4dc94', cloth: '#27406e' },
    rim: '#ffe08a',
    horse: {
      mane: 'flow',
      wear: MAIL,
      dye: { coat: '#3a3d52', mane: '#23263a', metal: '#f0cf74', plume: '#3b6fc0' },
    },
  },
];

/** Of a kind and rank, with what a famous troop has of its own. */
type Own = Partial<Omit<Badge, 'mount'>> & { kind: string; rank: number; mount?: Partial<Mount> };

/**
 * Later spreads win, so the order matters: an entry's own fields beat those of its kind, which
 * beat the plain soldier. Dyes merge colour by colour, while a mount's own `dye` replaces that of
 * the horse as a whole. The rim is set after the own fields and so follows the rank.
 */
function troop({ kind, rank, mount, ...own }: Own): Badge {
  // A rank outside 1 to 6 finds no entry, and the destructuring throws while the module loads.
  const { helm, body, dye, rim, horse } = RANKS[rank - 1];
  const soldier: Hero = { name: '', face: 'grunt', helm, body, cape: false };
  return {
    ...soldier,
    badge: kind,
    ...KINDS[kind],
    ...own,
    dye: { ...dye, ...own.dye },
    rim: { trim: rim },
    ...(kind === 'horse' && { mount: { wear: ['bridle'], ...horse, ...mount } }),
  };
}

/**
 * Four kinds by six ranks give 24 pairs; `troop-horse-6`, for example, takes the looks at index 5.
 */
const ranked = Object.keys(KINDS).flatMap(kind =>
  RANKS.map((_, at) => [`troop-${kind}-${at + 1}`, troop({ kind, rank: at + 1 })] as const),
);
const famous = Object.entries(named as Record<string, unknown>).map(
  ([name, own]) => [name, troop(own as Own)] as const,
);

/** Soldiers of the corps by their names: troop-KIND-RANK, and the famous ones. */
export const troops: Record<string, Badge> = Object.fromEntries([...ranked, ...famous]);
