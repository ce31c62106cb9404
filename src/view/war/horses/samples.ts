/*
 * Supplies made-up server replies and data with which the views of the horses can be shown without
 * a server.
 */
import type { Replies } from '../../../../content/made/messages';
import { GEAR } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { sampleTeam } from '../../heroes/team/sample_team';

const counter = { nextcount: 0, buy: 0, toweekall: 0, buyweek: 0 };
/**
 * Each pair is a horse's id and its points; `pos` counts from 1. Only the fourth, horse 2, is
 * tamed.
 */
const horses = [
  [1, 2],
  [8, 12],
  [5, 0],
  [2, 5],
  [4, 3],
].map(([horseId, point], place) => ({ pos: place + 1, horseId, point, get: place === 3 }));

const messages: Partial<Replies> = {
  ...sampleTeam,
  ...ownRole,
  MsgAllCountRsp: {
    data: [
      { ...counter, type: 13, today: 4, todayall: 5, costcount: 5 },
      { ...counter, type: 14, today: 2, todayall: 3, costcount: 3 },
    ],
  },
};

export const samples: Samples = {
  city_warhorse_sys: {
    messages,
    // `curhorselv` is one below `horselv`, so the chest is lit and the bar adds the length of
    // level 8 to the 11 points.
    opened: () =>
      kivra.NewStore.triggerDesignListener('MsgHorsesInfoRsp', {
        horselv: 9,
        curhorselv: 8,
        horseexp: 11,
        trainWin: true,
        maxHorseRole: { name: '醉卧沙场', lv: 12 },
        horseList: horses,
      }),
  },
  city_warhorse2_pop: { messages, data: { item: horses[1] } },
  city_book2_sys: { messages },
  city_book2_unit: { rows: [{ name: '的卢', quality: 5, model: 'dilu-horse', show: GEAR.dilu }] },
};
