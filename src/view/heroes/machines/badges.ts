/*
 * Tells which badge on the machine screens is lit by which check, all of them asked again on the
 * same events.
 */
import { BUTTON, GEAR } from '../../../../content/names';
import { EVENTS } from '../../../mgrs/redpoint/events';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/**
 * Ten ids in a row, starting with the repeating crossbow. Neighbouring ids are 10 apart once
 * multiplied, so the four action badges of one machine never meet those of the next.
 */
const MACHINES = Array.from({ length: 10 }, (_, place) => GEAR.repeatingCrossbow + place);

const events = [
  ...(['MsgGearFettersRsp', 'MsgGearDressRsp', 'MsgGearStarUpRsp', 'MsgGearLvUpRsp', 'MsgGearInfoRsp'] as const),
  ...EVENTS.bag,
];

/** A machine has a badge, and one for each thing that can be done with it. */
const badgesOf = (id: number): Badges => ({
  [id]: toldBy('Mechanism', 'getMechaPointById', events),
  [10 * id]: toldBy('Mechanism', 'getActPoint', events),
  [10 * id + 1]: toldBy('Mechanism', 'getUpLvPoint', events),
  [10 * id + 2]: toldBy('Mechanism', 'getUpStarPoint', events),
  [10 * id + 3]: toldBy('Mechanism', 'getLinkPoint', events),
});

export const badges: Badges = Object.assign(
  { [BUTTON.machines]: toldBy('Mechanism', 'getMechanismPoint', events) },
  ...MACHINES.map(badgesOf),
);
