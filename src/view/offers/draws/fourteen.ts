/** Column and row of each of fourteen prizes around a middle, clockwise from the upper left. */
export const FOURTEEN = [
  ...[0, 1, 2, 3].map(column => [column, 0]),
  ...[1, 2, 3].map(row => [3, row]),
  ...[3, 2, 1, 0].map(column => [column, 4]),
  ...[3, 2, 1].map(row => [0, row]),
];
