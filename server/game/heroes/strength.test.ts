/*
 * Adds two sources of strength and checks that the team page, the power and the battle army agree
 * on them. Sources are kept for the whole module and cannot be taken back, so a later test here
 * would still feel them.
 */
import { expect, test } from 'vitest';
import { Attribute } from '../../../content/rules/attributes';
import { fakePlayer } from '../../../test/fake_player';
import { armyOf } from '../battle/armies';
import { strengthen } from './strength';
import { members, power } from './team';

const { Attack, Block } = Attribute;

test('what makes a hero stronger shows on the team page, in its power and in battle', () => {
  const { role } = fakePlayer();
  // Measured before any source is added, as both figures are worked out anew at each call.
  const [before, powerBefore] = [members(role), power(role)];
  strengthen((_role, { pos }) => (pos === 2 ? [[Attack, 1000]] : []));
  strengthen(() => [[Block, 500]]);
  const gained = members(role).map(({ attack }, place) => attack - before[place].attack);
  expect([gained, power(role) - powerBefore]).toEqual([[0, 1000, 0], 1000]);
  const army = armyOf(role).map(({ attributes }) => attributes);
  expect(army.map(attributes => attributes[Attack])).toEqual(members(role).map(({ attack }) => attack));
  expect(army.map(attributes => attributes[Block])).toEqual([500, 500, 500]);
});
