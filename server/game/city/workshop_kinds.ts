import type { MainCity as msg } from '../../../content/made/messages';
import type { Player } from '../player';
import { proto } from '../protocol';

const { MainCity: city } = proto;

/** What came of so many tries. */
export interface Outcome {
  paper: number;
  made: number;
  tries: number;
}

interface State extends Pick<msg.MsgStoveInfoRsp, 'worker' | 'study' | 'compose'> {
  lv: number;
  exp: number;
}

const MADE = 2;

export const stove = {
  name: 'stove' as 'stove' | 'school',
  button: 1019,
  /** So many things are made at a time. */
  most: 1,
  /** The paper that everybody knows from the beginning. */
  firstPaper: 4501,
  masters: 'worker' as 'worker' | 'student',
  studies: 'study' as 'study' | 'studentstudy',
  papers: 'paper' as 'paper' | 'studentpaper',
  chances: 'composetool' as 'composetool' | 'stcomposetool',
  /** What its items do: teach for good, teach once, be a place to work at. */
  effects: { paper: 'SWPAPER', rarePaper: 'SWUSEPAPER', place: 'SWPLACE' },
  asks: {
    state: city.MsgStoveInfoReq,
    papers: city.MsgPaperReq,
    study: city.MsgWorkerStudyReq,
    endStudy: city.MsgQuickStudyReq,
    craft: city.MsgComposePaperReq,
    endCraft: city.MsgQuickComposePaperReq,
    collect: city.MsgSWComposeResReq,
  },
  tells: {
    papers: city.MsgPaperRsp,
    places: city.MsgUseSWPaperRsp,
    study: city.MsgWorkerStudyRsp,
    craft: city.MsgComposePaperRsp,
    collected: city.MsgSWComposeResRsp,
  },
  tellState: (player: Player, { lv: swLv, exp: swExp, ...state }: State) =>
    player.send(city.MsgStoveInfoRsp, { swLv, swExp, ...state }),
  tellMaster: (player: Player, swLv: number, swExp: number) => player.send(city.MsgStudyEndRsp, { swLv, swExp }),
  tellOutcome: (player: Player, { paper: id, made }: Outcome) =>
    player.send(city.MsgComposeEndRsp, { result: made, id }),
  /** As it stands in the workshop's state. */
  successOf: ({ paper }: Outcome) => [MADE, paper],
};

export type Workshop = typeof stove;

export const school: Workshop = {
  name: 'school',
  button: 1020,
  most: 10,
  firstPaper: 4601,
  masters: 'student',
  studies: 'studentstudy',
  papers: 'studentpaper',
  chances: 'stcomposetool',
  effects: { paper: 'STPAPER', rarePaper: 'STUSEPAPER', place: 'STPLACE' },
  asks: {
    state: city.MsgSchoolInfoReq,
    papers: city.MsgSchoolPaperReq,
    study: city.MsgStudentStudyReq,
    endStudy: city.MsgSTQuickStudyReq,
    craft: city.MsgSTComposePaperReq,
    endCraft: city.MsgSTQuickComposePaperReq,
    collect: city.MsgSTComposeResReq,
  },
  tells: {
    papers: city.MsgSchoolPaperRsp,
    places: city.MsgUseSTPaperRsp,
    study: city.MsgStudentStudyRsp,
    craft: city.MsgSTComposePaperRsp,
    collected: city.MsgSTComposeResRsp,
  },
  tellState: (player, { lv: stLv, exp: stExp, ...state }) =>
    player.send(city.MsgSchoolInfoRsp, { stLv, stExp, ...state }),
  tellMaster: (player, stLv, stExp) => player.send(city.MsgSTStudyEndRsp, { stLv, stExp }),
  tellOutcome: (player, { paper: id, made, tries: total }) =>
    player.send(city.MsgSTComposeEndRsp, { result: made, id, count: made, total }),
  successOf: ({ paper, made, tries }) => [MADE, paper, made, tries],
};
