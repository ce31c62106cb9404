import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { type FlagRecord, feedingRow, skillRow } from './flag_rows';

const TEXT = { skillLevel: 1002199, fedLevel: 1002215, feeding: 1002231, skill: 1002232, notFed: 1002211 };

interface FlagSkill {
  id: number;
  record: FlagRecord;
  /** Tells of its feeding in place of its skill. */
  isTun: boolean;
}

/** The skill of a war flag, or how far it has been fed; a tap explains it. */
export class flag_skill_unit extends Component {
  spGround!: Sprite;
  lbKind!: Label;
  lbName!: Label;
  lbLevel!: Label;
  private skill!: FlagSkill;

  override onLoad(): void {
    this.node.on('click', () => this.didClick(), this);
  }

  setData(skill: FlagSkill): void {
    const { id, record, isTun } = skill;
    this.skill = skill;
    this.spGround.spriteFrame = frameByName(`flag-skill-${Config('flagshow')?.[id]?.bg}`);
    this.lbKind.string = i18n(isTun ? TEXT.feeding : TEXT.skill);
    this.lbName.string = i18n(skillRow(id, record)?.title ?? 0);
    const { strengLv = 0, skillLv = 1 } = record ?? {};
    this.lbLevel.string = isTun ? i18n(TEXT.fedLevel, strengLv) : i18n(TEXT.skillLevel, Math.max(skillLv, 1));
  }

  didClick(): void {
    const { id, record, isTun } = this.skill;
    if (isTun && !record?.strengLv) {
      tell(TEXT.notFed);
      return;
    }
    const { title = 0, describe = 0 } = (isTun ? feedingRow : skillRow)(id, record) ?? {};
    kivra.ViewMgr.showUI('common_rule_pop', null, 0, { titleId: title, i18Id: describe });
  }
}

register(flag_skill_unit);
