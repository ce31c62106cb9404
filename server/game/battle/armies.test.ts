/*
 * Compares armies that differ by a muster with the plain line-up of the same role. Each case
 * derives what it expects from `whole`, so no figures of heroes are repeated here and new ones do
 * not break it.
 */
import { expect, test } from 'vitest';
import { Attribute } from '../../../content/rules/attributes';
import { fakePlayer } from '../../../test/fake_player';
import { team } from '../heroes/team';
import { armyOf, type Muster } from './armies';
import type { Fighter } from './fighter';

const { HitPoints, Attack } = Attribute;
const { role } = fakePlayer();
const whole = armyOf(role);
/**
 * The cases count on the line-up having these heroes at positions 1 to 3 in this order.
 */
const [first, , third] = team(role).heroes;

test.each<[what: string, muster: Muster, change: (army: Fighter[]) => object[]]>([
  ['the line-up', {}, army => army],
  ['others', { slots: [{ pos: 4, uid: third.uid }] }, ([, , last]) => [{ ...last, pos: 4 }]],
  [
    'the wounded, without the fallen',
    {
      wounds: [
        { pos: 1, hp: 0 },
        { pos: 2, hp: 2500, of: 10_000 },
        { pos: 3, hp: 7, energy: 90 },
      ],
    },
    ([, other, last]) => [
      { ...other, hp: Math.ceil(other.attributes[HitPoints] / 4) },
      { ...last, hp: 7, energy: 90 },
    ],
  ],
  [
    'the encouraged',
    {
      gains: [
        [Attribute.AttackUp, 5000],
        [Attribute.Crit, 100],
      ],
      slots: [{ pos: 1, uid: first.uid }],
    },
    ([leader]) => [
      {
        ...leader,
        attributes: expect.objectContaining({
          [Attack]: leader.attributes[Attack] * 1.5,
          [Attribute.Crit]: leader.attributes[Attribute.Crit] + 100,
        }),
      },
    ],
  ],
])('an army can be %s', (_what, muster, change) => {
  // `whole` serves all cases, so `change` has to build new fighters and leave the given ones
  // alone.
  expect(armyOf(role, muster)).toEqual(change(whole));
});
