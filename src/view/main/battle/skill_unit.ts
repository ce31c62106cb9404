import {
  Component,
  easeOut,
  fadeIn,
  frameByName,
  type Label,
  moveTo,
  register,
  type Sprite,
  scaleTo,
} from '../../../engine';
import { isGreat } from '../../../mgrs/battle/skills';
import { Config } from '../../../tables/config';

const LOOKS = {
  own: { frame: 'plate', stroke: 'stroke-own', outline: 0x003a83 },
  enemy: { frame: 'title', stroke: 'stroke-enemy', outline: 0xa40000 },
};
/** A great skill is named in large letters on a stroke of the brush, which comes from the side of whoever calls it. */
const GREAT = { width: 520, height: 112, fontSize: 62, way: 260, seconds: 0.14 };
const OUTLINE_WIDTH = 3;
/** It swells up. */
const SCALE = { from: 0.4, to: 0.82, seconds: 0.12 };

/** Names the ultimate skill that begins, or the buff that works. */
export class skill_unit extends Component {
  spBg!: Sprite;
  txtSkillName!: Label;

  private skillName = '';
  private look = LOOKS.own;
  private isGreat = false;

  initSkill(id: number, isEnemy: boolean, isBuff: boolean): void {
    this.skillName = Config(isBuff ? 'buff' : 'skilllevel')?.[id]?.name ?? '';
    this.look = isEnemy ? LOOKS.enemy : LOOKS.own;
    this.isGreat = !isBuff && isGreat(id);
  }

  override onLoad(): void {
    const { frame, stroke, outline } = this.look;
    this.spBg.spriteFrame = frameByName(this.isGreat ? stroke : frame);
    this.txtSkillName.string = this.skillName;
    this.txtSkillName.outline = { width: OUTLINE_WIDTH, color: outline };
    if (this.isGreat) {
      this.sweepIn();
      return;
    }
    this.node.scale = SCALE.from;
    this.node.runAction(scaleTo(SCALE.seconds, SCALE.to));
  }

  private sweepIn(): void {
    const { width, height, fontSize, way, seconds } = GREAT;
    const { node } = this.spBg;
    this.txtSkillName.fontSize = fontSize;
    node.setSize(width, height);
    for (const part of [node, this.txtSkillName.node]) {
      const { x, y } = part;
      part.x = x + (this.look === LOOKS.own ? -way : way);
      part.runAction(moveTo(seconds, x, y, easeOut(2)));
    }
    this.node.opacity = 0;
    this.node.runAction(fadeIn(seconds));
  }
}

register(skill_unit);
