import { tidy } from './economy';

/** What real money buys. */
export const GOLD_PER_YUAN = 10;

/** Gold that one piece is worth, with the items and currencies of which that is true. */
export const VALUES: [value: number, ids: number[]][] = [
  [0.005, [6]],
  [0.1, [9, 1051, 1053, 1054, 1055, 1056]],
  [0.15, [13, 17]],
  [0.2, [5]],
  [0.4, [7, 14, 1130]],
  [0.6, [8, 12, 22]],
  [0.8, [20]],
  [0.9, [21]],
  // a free player earns 30 a day of these
  [1, [1, 3, 10, 11, 1001, 1002, 1005, 1008, 1009, 1010, 1012, 1014, 1016, 1043, 38101, 38201, 38501, 38601]],
  // tokens of the four camps
  [1, [1120, 1121, 1122, 1123]],
  [2, [1011, 1015]],
  [3, [1007, 1013, 1017, 1031, 1073, 1081, 1113, 1144]],
  [5, [1003, 1027, 1071, 1092, 1119, 1131, 1133, 1147, 1148, 1149, 1161]],
  [8, [4101, 4102, 4103, 4104, 4201, 4202, 4203, 4204, 4301, 4302, 4303, 4304]],
  [10, [15, 1004, 1006, 1020, 1032, 1097, 1111, 1118, 1162, 3001]],
  [15, [1072, 1074, 1082]],
  [20, [1093, 1094, 1132]],
  [30, [1324]],
  [50, [1018, 1021]],
  [60, [1033, 1075, 1083, 1084, 1114]],
  [67, [2015, 2020]],
  [80, [1024, 1095]],
  [100, [1019, 2019]],
  [120, [1022]],
  [150, [1023, 1112, 1117, 1124, 1125, 1126, 1127, 1128, 1129]],
  [200, [1201, 1202, 1250]],
  [300, [1331, 1332, 1333, 1334, 1335, 1336]],
  [304, [2016, 2017, 2018]],
  // stand-ins for heroes who are eaten, by quality
  ...[8, 20, 60, 500, 5000, 15_000].flatMap((hero, place): [number, number[]][] => [
    [hero, [1171 + place]],
    [1.5 * hero, [1181 + place]],
  ]),
];

/** Gold that one piece of an item or a currency is worth. */
export function itemValue(id: number): number {
  const [value] = VALUES.find(([, ids]) => ids.includes(id)) ?? [];
  if (!value) throw new Error(`nobody has said what ${id} is worth`);
  return value;
}

/** How many pieces of an item or a currency are worth so much gold: as a reward, or as a price. */
export const countFor = (gold: number, id: number): number => tidy(gold / itemValue(id));

/** Some things that are together worth so much gold, and each of them as much as the others. */
export const worth = (gold: number, ...ids: number[]): [id: number, count: number][] =>
  ids.map(id => [id, countFor(gold / ids.length, id)]);

/** Gold that a hero is worth, from blue to gold. */
export const HERO_VALUES: Record<number, number> = { 3: 20, 4: 60, 5: 500, 6: 5000, 7: 15_000 };

/** Gold that a piece of gear or a war soul is worth. */
export const gearValue = (quality: number) => tidy(15 * 4.5 ** (quality - 3));

/** Tokens that make a hero. */
export const HERO_TOKENS: Record<number, number> = { 5: 50, 6: 80, 7: 120 };

/** Pieces of each currency that a free player earns in a day, one month after the beginning. */
export const DAILY_INCOME: Record<number, number> = {
  1: 150,
  3: 30,
  5: 900,
  6: 10_000,
  7: 300,
  8: 300,
  10: 60,
  12: 300,
  13: 600,
  14: 450,
  17: 600,
  20: 150,
  21: 300,
  22: 300,
  1324: 1,
};
