/*
 * Describes the forge and the school as two records of one shape, so that the same workshop code
 * can run both. Each record names its tables, item effects and messages, and its functions turn
 * neutral values such as `lv` and `exp` into the field names that its own messages use. The type
 * is taken from the forge's record, and the school has to fit it.
 */
import type { MainCity as Messages } from '../../../content/made/messages';
import { BUTTON, ITEM } from '../../../content/names';
import type { Player } from '../player';
import { proto } from '../protocol';

const { MainCity } = proto;

/** What came of so many tries. */
export interface Outcome {
  /**
   * Id of the paper that was worked from.
   */
  paper: number;
  /**
   * How many of the tries succeeded, from 0 to `tries`.
   */
  made: number;
  /**
   * 0 means that there is no outcome at all, while `made` of 0 with some tries means that all
   * failed.
   */
  tries: number;
}

/**
 * Level and experience have neutral names here, because the two state messages call them
 * differently.
 */
interface State extends Pick<Messages.MsgStoveInfoRsp, 'worker' | 'study' | 'compose'> {
  lv: number;
  exp: number;
}

/**
 * First number in the `compose` list of a success.
 */
const MADE = 2;

/**
 * The casts widen the names to both workshops' values. Without them the fields would be plain
 * strings, which could not serve as keys of the stored state; with only the forge's own names,
 * `school` would not fit the type.
 */
export const stove = {
  name: 'stove' as 'stove' | 'school',
  button: BUTTON.forge as number,
  /** So many things are made at a time. */
  most: 1,
  /** The paper that everybody knows from the beginning. */
  firstPaper: ITEM.ringSwordPlan,
  masters: 'worker' as 'worker' | 'student',
  studies: 'study' as 'study' | 'studentstudy',
  papers: 'paper' as 'paper' | 'studentpaper',
  chances: 'composetool' as 'composetool' | 'stcomposetool',
  /** What its items do: teach for good, teach once, be a place to work at. */
  effects: { paper: 'SWPAPER', rarePaper: 'SWUSEPAPER', place: 'SWPLACE' },
  asks: {
    state: MainCity.MsgStoveInfoReq,
    papers: MainCity.MsgPaperReq,
    study: MainCity.MsgWorkerStudyReq,
    endStudy: MainCity.MsgQuickStudyReq,
    craft: MainCity.MsgComposePaperReq,
    endCraft: MainCity.MsgQuickComposePaperReq,
    collect: MainCity.MsgSWComposeResReq,
  },
  tells: {
    papers: MainCity.MsgPaperRsp,
    places: MainCity.MsgUseSWPaperRsp,
    study: MainCity.MsgWorkerStudyRsp,
    craft: MainCity.MsgComposePaperRsp,
    collected: MainCity.MsgSWComposeResRsp,
  },
  // The remaining fields have the same names in both messages and pass through as they are.
  tellState: (player: Player, { lv: swLv, exp: swExp, ...state }: State) =>
    player.send(MainCity.MsgStoveInfoRsp, { swLv, swExp, ...state }),
  tellMaster: (player: Player, swLv: number, swExp: number) => player.send(MainCity.MsgStudyEndRsp, { swLv, swExp }),
  // The forge tries once at a time, so `made` is 0 or 1 and serves as the result itself.
  tellOutcome: (player: Player, { paper: id, made }: Outcome) =>
    player.send(MainCity.MsgComposeEndRsp, { result: made, id }),
  /** As it stands in the workshop's state. */
  successOf: ({ paper }: Outcome) => [MADE, paper],
};

export type Workshop = typeof stove;

/**
 * Differs from the forge in more than names: up to ten tries go into one batch, so its messages
 * also tell how many were made out of how many.
 */
export const school: Workshop = {
  name: 'school',
  button: BUTTON.school,
  most: 10,
  firstPaper: ITEM.feintCopy,
  masters: 'student',
  studies: 'studentstudy',
  papers: 'studentpaper',
  chances: 'stcomposetool',
  effects: { paper: 'STPAPER', rarePaper: 'STUSEPAPER', place: 'STPLACE' },
  asks: {
    state: MainCity.MsgSchoolInfoReq,
    papers: MainCity.MsgSchoolPaperReq,
    study: MainCity.MsgStudentStudyReq,
    endStudy: MainCity.MsgSTQuickStudyReq,
    craft: MainCity.MsgSTComposePaperReq,
    endCraft: MainCity.MsgSTQuickComposePaperReq,
    collect: MainCity.MsgSTComposeResReq,
  },
  tells: {
    papers: MainCity.MsgSchoolPaperRsp,
    places: MainCity.MsgUseSTPaperRsp,
    study: MainCity.MsgStudentStudyRsp,
    craft: MainCity.MsgSTComposePaperRsp,
    collected: MainCity.MsgSTComposeResRsp,
  },
  tellState: (player, { lv: stLv, exp: stExp, ...state }) =>
    player.send(MainCity.MsgSchoolInfoRsp, { stLv, stExp, ...state }),
  tellMaster: (player, stLv, stExp) => player.send(MainCity.MsgSTStudyEndRsp, { stLv, stExp }),
  // Seven successes in ten tries are sent as result 7, count 7 and total 10.
  tellOutcome: (player, { paper: id, made, tries: total }) =>
    player.send(MainCity.MsgSTComposeEndRsp, { result: made, id, count: made, total }),
  // Those seven out of ten give [2, paper, 7, 10], where the forge's list ends after the paper.
  successOf: ({ paper, made, tries }) => [MADE, paper, made, tries],
};
