/*
 * Draws one line of the suit list: the condition, how many souls meet it, and the attributes it
 * gives, with ground and colours by whether it is met.
 */
import type { SoulsuitRow } from '../../../../content/tables/gear/gear.rows';
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setOneString } from '../../../helpers/things/attributes';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import type { Piece } from '../gear/piece_after';

const CAPTION = 1001084;

/** What so many war souls of a level give together, and how many of them a hero has. */
export class soul_suit extends Component {
  spGround!: Sprite;
  lbCaption!: Label;
  lbCount!: Label;
  lbGains!: Label;

  setSuit({ count = 0, level = 0, attr = [] }: SoulsuitRow, souls: readonly Piece[]): void {
    // A soul without a level counts as level 1. For 3 souls of level 5, levels 6, 5 and 4 give 2/3
    // and the unmet look; with four that qualify the count still reads 3/3, as it is capped.
    const have = souls.filter(({ lv = 1 }) => lv >= level).length;
    const isMet = have >= count;
    this.spGround.spriteFrame = frameByName(isMet ? 'panel-gain' : 'panel-well');
    this.lbCaption.string = i18n(CAPTION, count, level);
    this.lbCount.string = `${Math.min(have, count)}/${count}`;
    this.lbCount.node.color = isMet ? ENOUGH : SHORT;
    this.lbGains.string = attr.map(attribute => setOneString(attribute)).join(' ');
    this.lbGains.node.color = isMet ? ENOUGH : look.note.color;
  }
}

register(soul_suit);
