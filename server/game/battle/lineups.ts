import { Attribute, attributesOf, type Growth, UNTRAINED } from '../../../content/rules/attributes';
import { dressedIn } from '../../../content/schema/figures';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import type { Fighter } from './fighter';

/** Whose own character a hero may be. */
interface Leader {
  name: string;
  /** wardrobe row. */
  outfit?: number;
}

export function heroAt(pos: number, card: number, growth: Growth, leader?: Leader): Fighter {
  const { name = '', model = 0, type: job = 0, quality = 0, lead } = table('card')[card];
  return {
    pos,
    look: {
      imageId: lead ? dressedIn(leader?.outfit, model) : model,
      name: (lead && leader?.name) || name,
      job,
      quality,
      lv: growth.lv,
      owner: !!lead && !!leader,
    },
    attributes: attributesOf(table('card')[card], growth),
    skills: skillsOf(card, growth),
  };
}

const awakened = rowsBy('cardawaken', 'cardid', 'lv');

/** Awakening teaches better ones. */
function skillsOf(card: number, { awaken }: Growth): Fighter['skills'] {
  const learnt = awakened(card, awaken)?.skill;
  const [ultimate, normal] = learnt ?? table('card')[card].skill ?? [];
  return [ultimate, normal];
}

/** A hostile team, by its `robotpool` row. */
export function troop(row: number): Fighter[] {
  return table('robotpool')[row].robotid.map(([pos, id]) => {
    const { name = '', image = 0, quality = 0, baseattr, energy, skill = [] } = table('robot')[id];
    const [ultimate, normal] = skill;
    const [start, gain] = energy;
    return {
      pos,
      look: { imageId: image, name, job: 0, quality, lv: 0, owner: false },
      attributes: { ...attributesOf({}, UNTRAINED, baseattr), [Attribute.Energy]: start, [Attribute.BackEnergy]: gain },
      skills: [ultimate, normal],
    };
  });
}

/** A line-up whose hit points and attack are so many times as large. */
export const grown = (army: readonly Fighter[], factor: number): Fighter[] =>
  army.map(fighter => {
    const { HitPoints, Attack } = Attribute;
    const { [HitPoints]: hp, [Attack]: attack } = fighter.attributes;
    return { ...fighter, attributes: { ...fighter.attributes, [HitPoints]: hp * factor, [Attack]: attack * factor } };
  });
