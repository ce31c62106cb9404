import { Component, frameByName, type Label, register, type Sprite, scaleTo } from '../../../engine';
import { Config } from '../../../tables/config';

const LOOKS = {
  own: { frame: 'plate', outline: 0x003a83 },
  enemy: { frame: 'title', outline: 0xa40000 },
};
const OUTLINE_WIDTH = 3;
/** It swells up. */
const SCALE = { from: 0.4, to: 0.82, seconds: 0.12 };

/** Names the ultimate skill that begins, or the buff that works. */
export class skill_unit extends Component {
  spBg!: Sprite;
  txtSkillName!: Label;

  private skillName = '';
  private look = LOOKS.own;

  initSkill(id: number, isEnemy: boolean, isBuff: boolean): void {
    this.skillName = Config(isBuff ? 'buff' : 'skilllevel')?.[id]?.name ?? '';
    this.look = isEnemy ? LOOKS.enemy : LOOKS.own;
  }

  override onLoad(): void {
    const { frame, outline } = this.look;
    this.spBg.spriteFrame = frameByName(frame);
    this.txtSkillName.string = this.skillName;
    this.txtSkillName.outline = { width: OUTLINE_WIDTH, color: outline };
    this.node.scale = SCALE.from;
    this.node.runAction(scaleTo(SCALE.seconds, SCALE.to));
  }
}

register(skill_unit);
