import { Component, frameByName, type Label, register, type Sprite } from '../../engine';
import { i18n } from '../../helpers/i18n';

const FIRST_CAMP = 1002309;

/** The kingdom that a hero serves. */
export class camp_seal extends Component {
  spSeal!: Sprite;
  lbCamp!: Label;

  /** Whoever serves none has no seal. */
  setCamp(camp = 0): void {
    this.node.active = !!camp;
    if (!camp) return;
    this.spSeal.spriteFrame = frameByName(`seal-number-${camp}`);
    this.lbCamp.string = i18n(FIRST_CAMP + camp - 1);
  }
}

register(camp_seal);
