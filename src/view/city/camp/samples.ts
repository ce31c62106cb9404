/*
 * Shows the camp to the dev kit with guests in it, a tent in each of its states, and attribute
 * lines at different rates.
 */
import type { Samples } from '../../dev/kit/sample';
import { sampleTeam, spareHeroes } from '../../heroes/team/sample_team';

const guests = spareHeroes.slice(0, 4);

/**
 * The camp's messages come after the spread, so they replace any of the same name from the team.
 * Guests sit in places from 1 on.
 */
const commander = {
  ...sampleTeam,
  MsgBuildInfoRsp: { list: [{ id: 12, lv: 17, lvExpire: 0, rwdExpire: 0 }] },
  MsgMagicInfoRsp: { list: guests.map(({ uid }, place) => ({ uid, pos: place + 1 })) },
};

const attributes = [
  { attrName: 2, value: 29_240, rate: 1500 },
  { attrName: 1, value: 346_000, rate: 1500, big: true, valueColor: '#2b8b7c' },
  { attrName: 12, value: 1234, rate: 5000 },
];

export const samples: Samples = {
  city_camp_sys: { messages: commander },
  city_camp_unit: {
    messages: commander,
    rows: [
      { pos: 1, cardData: guests[0] },
      { pos: 2, isAdd: true },
      { pos: 3, lockLv: 9 },
    ],
  },
  city_campattr_unit: { rows: attributes },
  city_campnew_unit: { rows: attributes },
};
