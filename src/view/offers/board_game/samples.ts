import { ACTIVITY, ITEM } from '../../../../content/names';
import { farStage, ownRole, running, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const options = [ITEM.rankPill, ITEM.refiningStone, ITEM.swordStone].map(id => ({ id, count: 30 }));
const reward = { 1: options, 3: options, 5: options, 8: options };
const walk = {
  pos: 10,
  stepsNum: 0,
  circle: 3,
  totalCircle: [2, 1, 0, 0].map((status, place) => ({ cond: [1, 3, 5, 8][place], status, key: 1 + (place % 3) })),
};

export const samples: Samples = {
  monthmid_roll_sys: {
    messages: { ...farStage, ...sampleTeam, ...ownRole, ...running(ACTIVITY.boardGame), MsgFujiaWordInfoRsp: walk },
  },
  monthmid_roll_unit: {
    rows: [1, 6, 24],
    made: (cell, place) => cell.setData(options[place], { id: [1, 6, 24][place], position: [0, 0], colour: 1 + place }),
  },
  monthmid_rollcircle_sys: {
    data: { reward },
    messages: { ...ownRole, ...running(ACTIVITY.boardGame), MsgFujiaWordInfoRsp: walk },
  },
  monthmid_rollcircle_unit: {
    messages: { MsgFujiaWordInfoRsp: walk },
    rows: [0, 1, 2].map(status => ({ key: 1, cond: 3, status, options })),
  },
  monthmid_rollsel_sys: {
    data: { reward: { 1: options, 2: options, 3: options } },
    messages: { MsgFujiaWordInfoRsp: walk },
  },
};
