import type { Action, Point } from '../../../content/tables/forms';
import type { GuideRow, GuidestepRow } from '../../../content/tables/main/guide.rows';

/** What steps call, by its number. */
const ACTIONS = { controlAt: 1, isBtnOpen: 2 } as const;

export const guideaction = Object.fromEntries(Object.entries(ACTIONS).map(([action, id]) => [id, { action }]));

/** From the lower edge, and from the upper one; both stay in the middle of the width. */
const EDGES = { low: 1, high: 2 };

export const guidewidget = {
  [EDGES.low]: { horizontal: 1, bottom: 1 },
  [EDGES.high]: { horizontal: 1, top: 1 },
};

const SPEAKER = 'qingluan';
const BUBBLE = { dialogsize: [360, 136], talkwidth: 300, talkpos: [42, 30] } as const;

/** Where the speaker stands, so that the control stays in sight. */
const PLACES: Record<'above' | 'below', { girl: Point; bubble: Point; widget: number }> = {
  above: { girl: [165, 356], bubble: [312, 634], widget: EDGES.low },
  below: { girl: [165, 150], bubble: [312, 430], widget: EDGES.low },
};

interface Step {
  /** The control to tap, from its view down. */
  at: string;
  says?: string;
  speaker?: keyof typeof PLACES;
  row?: GuidestepRow;
}

const steps: Record<number, GuidestepRow> = {};
const nodes: Record<number, { actionnode: Action }> = {};

/** A control that the player taps. */
function addStep(id: number, { at, says, speaker = 'above', row }: Step): void {
  const { girl, bubble, widget } = PLACES[speaker];
  const talk: GuidestepRow = {
    chat: says,
    dialog: 1,
    dialogpos: bubble,
    dialogsize: [...BUBBLE.dialogsize],
    dialogwidget: widget,
    talkwidth: BUBBLE.talkwidth,
    talkpos: [...BUBBLE.talkpos],
    girl: 1,
    girlpng: SPEAKER,
    girlpos: girl,
    girlwidget: widget,
  };
  nodes[id] = { actionnode: `${ACTIONS.controlAt}|${at}` };
  steps[id] = {
    view: at.split('/')[0],
    node: id,
    top: 1,
    graybg: 1,
    hand: 1,
    pierce: 1,
    event: 1,
    ...(says ? talk : {}),
    ...row,
  };
}

/** Steps of a guide are numbered after it. */
function guideOf(id: number, list: Step[], row: Partial<GuideRow>): GuideRow {
  const step = list.map((each, at) => {
    addStep(10 * id + at, each);
    return 10 * id + at;
  });
  return { id, type: [1], key: [0], step, reset: 1, ...row };
}

const list: GuideRow[] = [
  guideOf(
    1,
    [{ at: 'main_scene_sys/ndChallenge', says: '主公，黄巾当道！点此<color=#b92d24>挑战首领</color>，夺下第一关！' }],
    {
      index: 900,
    },
  ),
];

export const guide = Object.fromEntries(list.map(row => [row.id, row]));
export const guidestep = steps;
export const guidenode = nodes;
