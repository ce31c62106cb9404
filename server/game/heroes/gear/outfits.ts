import type { Common } from '../../../../content/made/messages';
import { BUTTON } from '../../../../content/names';
import { TEAM_SIZE } from '../../../../content/rules/economy';
import { wornOn } from '../../../../content/rules/road';
import { type Track, tracks } from '../../../../content/rules/tracks';
import type { MadeUp } from '../../../world/people/made_up';
import { seen } from '../../../world/people/seen';
import { dice, oneOf } from '../../../world/random';
import { table } from '../../../world/tables';
import { fresh } from '../../goods/gear';
import { opensAt } from '../../openings';
import { wornBy } from './worn_gear';

type Outfits = Partial<ReturnType<typeof wornBy>>;

declare module '../../../world/people/person' {
  interface Person {
    /** What its heroes wear. */
    readonly gear: Outfits;
  }
}

interface Kind {
  table: 'equipment' | 'specialty' | 'jewely' | 'weapon' | 'mount';
  /** The function that opens it. */
  button: number;
  slots: number;
  /** What it is raised by, besides strength. */
  raised: Partial<Record<'refine' | 'pour' | 'lv' | 'rank', Track>>;
}

const KINDS: Partial<Record<keyof Outfits, Kind>> = {
  Equip: {
    table: 'equipment',
    button: BUTTON.equipment,
    slots: 4,
    raised: { refine: tracks.equiprefine, pour: tracks.equipirri },
  },
  Cloth: { table: 'specialty', button: BUTTON.ornaments, slots: 4, raised: { lv: tracks.specialtylv } },
  Jewely: { table: 'jewely', button: BUTTON.silkBags, slots: 6, raised: { lv: tracks.jewelylv } },
  Weapon: {
    table: 'weapon',
    button: BUTTON.weapons,
    slots: 1,
    raised: { rank: tracks.weaponadvance, refine: tracks.weaponrefine },
  },
  Mount: {
    table: 'mount',
    button: BUTTON.mounts,
    slots: 1,
    raised: { rank: tracks.mountadvance, refine: tracks.mountrefine },
  },
};

const BEST = 6;
/** Equipment is strengthened a little less far than heroes. */
const STRENGTHENED = 0.043;

/** Half a year brings six tenths of any track; its steps become dearer. */
const stepOn = (day: number, { cap }: Track) => Math.floor(cap * Math.min(1, 0.6 * (day / 180) ** (1 / 2.2)));

/** What the heroes of one of the world's people wear, as good as it can be on that day of its way. */
function outfitsOf({ roleId, life: { day }, progress: { level } }: MadeUp): Outfits {
  const die = dice(roleId);
  const pieceFor = ({ table: name, raised }: Kind, slot: number): Common.Item => {
    const quality = Math.min(BEST, Math.floor(wornOn(day) + die()));
    const rows = Object.entries<{ quality?: number; type?: number }>(table(name));
    const choices = rows.filter(([, row]) => row.quality === quality && (row.type ?? slot) === slot);
    const piece = fresh(slot, Number(oneOf(choices, die)[0]));
    const steps = Object.entries(raised).map(([field, track]) => [field, Math.max(1, stepOn(day, track))]);
    const streng = name === 'equipment' ? Math.floor(STRENGTHENED * level) : 0;
    return { ...piece, ...Object.fromEntries(steps), equipIndex: slot, streng };
  };
  const wear = (kind: Kind, cardPos: number): Common.GearPos => ({
    cardPos,
    equipPos: Array.from({ length: kind.slots }, (_, index) => ({ ...pieceFor(kind, index + 1), cardPos })),
  });
  const open = Object.entries(KINDS).filter(([, { button }]) => opensAt(button) <= level);
  return Object.fromEntries(
    open.map(([name, kind]) => [name, Array.from({ length: TEAM_SIZE }, (_, index) => wear(kind, index + 1))]),
  );
}

seen('gear', wornBy, outfitsOf);
