import { BUTTON } from '../../content/names';
import type { Action, Point } from '../../content/tables/forms';
import type { GuideRow, GuidestepRow } from '../../content/tables/main/guide.rows';

/** What steps call, by its number. */
const ACTIONS = { controlAt: 1, isBtnOpen: 2, hasSpare: 3, isTeamFull: 4, isViewOpen: 5, isRaised: 6 } as const;
export const call = (action: keyof typeof ACTIONS, ...words: (string | number)[]) =>
  [ACTIONS[action], ...words].join('|');

export const guideaction = Object.fromEntries(Object.entries(ACTIONS).map(([action, id]) => [id, { action }]));

/** Whoever speaks stays this far from the lower edge, around the middle of the width. */
const LOW = 1;
export const guidewidget = { [LOW]: { horizontal: 1, bottom: 1 } };

/** Where the speaker stands and talks: over a control in the lower half, or below one in the upper half. */
const PLACES: Record<'over' | 'under', { girlpos: Point; dialogpos: Point }> = {
  over: { girlpos: [165, 356], dialogpos: [312, 634] },
  under: { girlpos: [165, 146], dialogpos: [312, 430] },
};

interface Step {
  /** The control to tap, from its view down. */
  at: string;
  /** At most three lines, none of which is longer than eleven characters from one mark to the next. */
  says?: string;
  stands?: keyof typeof PLACES;
  /** So far right of the middle the finger leaves the words on a wide button free. */
  aside?: number;
  /** All of it has to hold before the step shows. */
  when?: Action[];
  /** Any of it makes the step needless. */
  unless?: Action[];
  /** A tap beside the control ends it, too. */
  isWord?: boolean;
}

/** Seconds in which no tap ends a word: it would have been meant for what stood there before. */
const GLANCE = 0.5;

export const nodes: Record<number, { actionnode: Action }> = {};
export const steps: Record<number, GuidestepRow> = {};

const WIDTH = 300;
const LINE = 38;
const CHARACTERS = 11.5;

const lengthOf = (text: string) => text.replace(/<[^>]*>/g, '').length;

/** Lines end where a speaker would pause. */
function breakLines(text: string): string[] {
  const lines = [''];
  for (const phrase of text.split(/(?<=[，。！])/)) {
    if (lengthOf(lines.at(-1) + phrase) > CHARACTERS) lines.push(phrase);
    else lines.push(lines.pop() + phrase);
  }
  return lines;
}

function talk(text: string, place: keyof typeof PLACES): GuidestepRow {
  const lines = breakLines(text);
  return {
    chat: lines.join('\n'),
    dialog: 1,
    dialogsize: [360, 60 + LINE * lines.length],
    talkwidth: WIDTH,
    talkpos: [42, 28],
    dialogwidget: LOW,
    girl: 1,
    girlpng: 'qingluan',
    girlwidget: LOW,
    ...PLACES[place],
  };
}

/** Who has come this far needs nobody to lead them: the mine opens after the first hour. */
const LATE = call('isBtnOpen', BUTTON.mine);
/** Where every guide begins: who is busy in another view is left alone. */
const STAGE = 'main_scene_sys';
/** Nobody there needs to be shown around, or out. */
export const hasLeft = (view: string) => `~${call('isViewOpen', view)}`;

function addStep(id: number, { at, says, stands = 'over', aside, when, unless = [], isWord }: Step, isFirst: boolean) {
  const view = isFirst ? STAGE : at.split('/')[0];
  nodes[id] = { actionnode: call('controlAt', at) };
  const touches = { top: 1, graybg: 1, hand: 1, pierce: 1, event: 1 } as const;
  steps[id] = {
    view,
    node: id,
    ...touches,
    handdist: aside,
    ...(isWord && { eventbg: 1, timetouch: GLANCE }),
    canshowaction: when,
    checkfinishaction: [LATE, ...unless],
    ...(says ? talk(says, stands) : {}),
  };
}

export const guides: Record<number, GuideRow> = {};
const PLACES_OF_STEPS = 10;

/** What a guide waits for: nothing, or a level of the role. */
const [AT_ONCE, FROM_LEVEL] = [1, 8];

/** Its steps are numbered after it. What stands first comes first. */
export function lead(list: Step[], forceNext?: 1, level = 0): void {
  const id = Object.keys(guides).length + 1;
  const step = list.map((_each, at) => PLACES_OF_STEPS * id + at);
  for (const [at, each] of list.entries()) addStep(step[at], each, !at);
  guides[id] = {
    id,
    index: 900 - 10 * id,
    type: [level ? FROM_LEVEL : AT_ONCE],
    key: [level],
    step,
    reset: 1,
    forceNext,
  };
}

export const red = (text: string) => `<color=#b92d24>${text}</color>`;
export const open = (btnId: number) => call('isBtnOpen', btnId);
