import { span } from '../rows';

/** Middles of the cells, from the lower left corner of the board. */
const FIRST = 70;
const STEP = { x: 116, y: 98 };
const [COLUMNS, ROWS] = [6, 8];
const COLOURS = 4;

/** Along the rim: from the lower left corner to the right, up, to the left and down again. */
const rim = [
  ...span(0, COLUMNS - 1).map(column => [column, 0]),
  ...span(1, ROWS - 1).map(row => [COLUMNS - 1, row]),
  ...span(1, COLUMNS - 1).map(column => [COLUMNS - 1 - column, ROWS - 1]),
  ...span(1, ROWS - 2).map(row => [0, ROWS - 1 - row]),
];

export const diceturntable = rim.map(([column, row], place) => ({
  id: place + 1,
  position: [FIRST + column * STEP.x, FIRST + row * STEP.y],
  colour: 1 + (place % COLOURS),
}));
