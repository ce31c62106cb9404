import { OFFICIAL_PRICES } from './economy';

/** What official ranks raise, by the numbers in which the client asks for it. */
export const OFFICE = { gallery: 1, hoursAway: 2, monthCard: 4, foreverCard: 5, city: 9 } as const;
export type OfficeKind = (typeof OFFICE)[keyof typeof OFFICE];

/** How long the march is paid for while nobody looks, as long as no rank makes it more. */
export const HOURS_AWAY = 24;

const { gallery, hoursAway, monthCard, foreverCard, city } = OFFICE;

/** Of each rank, the lowest first: what it raises, and by how many percent; or to how many hours. */
const RAISES: [name: string, kind: OfficeKind, value: number][] = [
  ['亭长', city, 3],
  ['县丞', hoursAway, 30],
  ['县令', monthCard, 5],
  ['都尉', city, 6],
  ['太守', foreverCard, 5],
  ['刺史', gallery, 5],
  ['侍中', monthCard, 10],
  ['尚书令', city, 10],
  ['卫将军', foreverCard, 10],
  ['司空', gallery, 10],
  ['太尉', monthCard, 15],
  ['大将军', city, 20],
];

export const OFFICES = RAISES.map(([name, kind, value], place) => ({
  name,
  kind,
  value,
  price: OFFICIAL_PRICES[place],
}));

const RANKS_A_GROUP = 3;
export const groupOf = (rank: number) => Math.ceil(rank / RANKS_A_GROUP);

/** What the march brings more, in percent, to whoever has a rank of each group. */
export const GROUP_BONUS = [1, 2, 3, 5];
