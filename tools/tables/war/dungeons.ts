import { DAILY_DUNGEONS } from '../../../content/rules/dungeons';
import { span } from '../rows';

/** The last stage of the campaign. */
const LAST_STAGE = 400;
const STEP = 10;

const levelsFrom = (opens: number) => {
  const next = Math.floor(opens / STEP) + 1;
  return [opens, ...span(next, LAST_STAGE / STEP).map(step => step * STEP)];
};

export const dailypass = DAILY_DUNGEONS.flatMap(({ opens }, index) =>
  levelsFrom(opens).map((condition, step) => ({ type: index + 1, lv: step + 1, condition })),
);
