import { Component, type Node, register } from '../../../engine';
import { type Entry, shortAttribute } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { adviser_skill } from './adviser_skill';

interface Lines {
  attr: readonly Entry[];
  /** Rows of `counsellorskill`. */
  skill: readonly number[];
}

/** What luck has given to an adviser, or offers him. */
export class adviserLeft extends Component {
  gains!: attribute_list;
  skills!: adviser_skill[];
  /** Above each skill. */
  ndRules!: Node[];

  setData({ attr, skill }: Lines): void {
    this.gains.setAttributes(attr.map(attribute => shortAttribute(attribute)));
    for (const [place, line] of this.skills.entries()) {
      line.setSkill(skill[place]);
      this.ndRules[place].active = !!skill[place];
    }
  }
}

register(adviserLeft);
