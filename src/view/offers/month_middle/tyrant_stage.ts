import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, OPAQUE, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { Config } from '../../../tables/config';
import { healthShare } from './health_bar';

const ORDER = [1002777, 1002778, 1002779];
const TEXTS = { beaten: 1002780, health: 1002781 };
const KILLED = 2;
const GREY = 1;
const [HALF, PALE] = [128, 150];
const BEATEN = '#ff8a6a';

/** Whoever is fought now, before his battlefield: his name, his wounds, his health. */
export class tyrant_stage extends BaseComponent {
  /** The battlefield goes on beside the screen. */
  spFields!: Sprite[];
  spTyrant!: Sprite;
  spName!: Sprite;
  /** Hurt, killed. */
  ndMarks!: Node[];
  /** Of all three: their plates, and what covers that of the present one. */
  rtNames!: RichText[];
  ndChosen!: Node[];
  lbHealth!: Label;
  ndFill!: Node;
  /** Of a full bar. */
  width = 0;

  /** Before anybody has told of him. */
  setLand(id: number): void {
    const { bjt, nameicon } = Config('qxzlboss')?.[id] ?? {};
    for (const field of this.spFields) this.autoSetSprite(field, `art/yuezhong/${bjt}`);
    this.autoSetSprite(this.spTyrant, `art/scene/tyrant-${id}`);
    this.autoSetSprite(this.spName, `art/yuezhong/${nameicon}`);
  }

  setBosses(bosses: readonly Common.Boss[], present: Common.Boss, full: number): void {
    const { hp, status } = present;
    const { name = '', nameicon } = Config('qxzlboss')?.[present.id] ?? {};
    const long = (value: number) => formatNumToBig(value, undefined, undefined, undefined, true);
    this.lbHealth.string = `${i18n(TEXTS.health, name)}${long(hp)}/${long(full)}`;
    if (status) this.autoSetSprite(this.spName, `art/yuezhong/${nameicon}${status}`);
    this.ndMarks.forEach((mark, index) => {
      mark.active = status === index + 1;
    });
    this.rtNames.forEach((label, index) => {
      const boss = bosses[index];
      const isBeaten = boss?.status === KILLED;
      const beaten = isBeaten ? ` <color=${BEATEN}>${i18n(TEXTS.beaten)}</color>` : '';
      label.string = `${i18n(ORDER[index])} ${Config('qxzlboss')?.[boss?.id ?? index + 1]?.name}${beaten}`;
      label.node.opacity = isBeaten ? PALE : OPAQUE;
      this.ndChosen[index].active = boss === present;
    });
  }

  /** Out of his hours, or dead, he is a shadow. */
  setThere(isThere: boolean): void {
    this.spTyrant.state = isThere ? 0 : GREY;
    this.spTyrant.node.opacity = isThere ? OPAQUE : HALF;
  }

  /** In percent, between boxes at these shares. */
  setHealth(percent: number, boxes: readonly number[]): void {
    const share = healthShare(percent, boxes);
    this.ndFill.active = share > 0;
    this.ndFill.width = Math.max(this.ndFill.height, this.width * share);
  }
}

register(tyrant_stage);
