import type { Action, Flag, Id, Pair, Point, Rect, Spot, ViewNumber, Widgets } from '../forms';

/** A function, its button and the gate that opens it. */
export interface ButtonsortRow {
  id: number;
  name?: string;
  title?: string;
  icon?: string;
  type?: ViewNumber;
  /**
   * What key asks: 1 hero level, 2 stage, 3 stage and server day, 4 server day, 5 server day and level, 6 merge days;
   * without it always open.
   */
  openType?: number;
  key?: number[];
  activityId?: number[];
  fit?: number;
  /** Group it stands in; 2 tabs of the welfare hub, 10 of the banquet hall. */
  posType?: number;
  /** posType of the members of a group button. */
  viewpos?: number;
  order?: number;
  /** Hides when the bar is folded. */
  fold?: Flag;
  platform?: number[];
  /** Recharge entry. */
  screen?: number;
  hide?: number;
  halo?: number;
  disk?: number;
  /** Background. */
  bottom?: number;
  btnheight?: number;
  showtime?: Flag;
  /** Calls only while something waits behind it, not anew each day. */
  quiet?: Flag;
  /** Messages asked when the function opens. */
  protoid?: number[];
  /** Children. */
  buttonid?: Id<'buttonsort'>[];
}

/** The reward for a newly opened function. */
export interface ButtonrwdRow {
  id: number;
  name?: string;
  text?: string;
  icon?: string;
  reward?: Id<'reward'>;
  tag?: string;
  type?: number;
  buttonid?: Id<'buttonsort'>;
}

/** A tutorial. */
export interface GuideRow {
  id: number;
  /** Priority, highest first. */
  index?: number;
  /**
   * 1 at once, 2 task running, 3 task done, 4 "guide,delay", 5 dice event, 6 city id, 7 "level,idle seconds,view", 8
   * level from, 9 level below.
   */
  type?: number[];
  /** One a type. */
  key?: (number | string)[];
  step?: Id<'guidestep'>[];
  /** Step after which it is stored as finished, -1 never. */
  save?: number;
  task?: number;
  finishlv?: number;
  typecheck?: Flag;
  forceNext?: Flag;
  forceReset?: Flag;
  reset?: Flag;
}

/** One step: its target, its look, and who gets the touches. */
export interface GuidestepRow {
  /** Path of the view. */
  view?: string;
  node?: Id<'guidenode'>;
  rect?: Rect[];
  item?: { view: string; script: string; item: number | string }[];
  top?: number;
  canshowaction?: Action[];
  checkfinishaction?: Action[];
  finishaction?: Action[];
  startaction?: Action[];
  endaction?: Action[];
  checkaction?: Action[];
  chat?: string;
  /** 1 or 2. */
  dialog?: number;
  dialogpos?: Point;
  dialogsize?: Pair;
  talkwidth?: number;
  talkpos?: Point;
  /** 1 or 2. */
  girl?: number;
  girlpos?: Point;
  /** -1 none. */
  girlpng?: string | number;
  girlscale?: number;
  /** 1 to 4. */
  arrows?: number;
  arrowspos?: Point;
  arrowsdist?: number;
  /** 1 or 2. */
  hand?: number;
  handdist?: number;
  handpos?: Point;
  handdelay?: number;
  handmove?: number;
  direction?: { start: Spot; ended: Spot }[];
  showbigarrows?: number;
  graybg?: number;
  dialogwidget?: Widgets;
  girlwidget?: Widgets;
  arrowswidget?: Widgets;
  handwidget?: Widgets;
  rectwidget?: Widgets;
  piercerects?: number[];
  pierce?: Flag;
  piercebg?: Flag;
  movepicrece?: Flag;
  movepicrecebg?: Flag;
  event?: Flag;
  eventbg?: Flag;
  moveevent?: Flag;
  moveeventbg?: Flag;
  touchhide?: Flag;
  touchhidebigarraows?: Flag;
  /** Seconds. */
  timetouch?: number;
  /** Seconds. */
  timeend?: number;
}

/** A target: an action that finds it, or its path. */
export interface GuidenodeRow {
  actionnode?: Action;
  node?: string;
}

/** A call that steps refer to. */
export interface GuideactionRow {
  /** "view/node/…". */
  node?: string;
  script?: string;
  action?: string;
  actionParam?: unknown;
}

/** To which edges of the screen something keeps its distance. */
export interface GuidewidgetRow {
  horizontal?: Flag;
  vertical?: Flag;
  left?: Flag;
  right?: Flag;
  bottom?: Flag;
  top?: Flag;
}

/** Function buttons and the guide. */
export interface GuideTables {
  buttonsort: ButtonsortRow;
  buttonrwd: ButtonrwdRow;
  guide: GuideRow;
  guidestep: GuidestepRow;
  guidenode: GuidenodeRow;
  guideaction: GuideactionRow;
  guidewidget: GuidewidgetRow;
}
