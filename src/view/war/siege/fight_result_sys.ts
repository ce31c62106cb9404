import { frameByName, type Label, type Node, register, type Sprite, toColor, WHITE } from '../../../engine';
import { getCampName } from '../../../helpers/texts/colors';
import { view_base } from '../../view_base';
import { BANNER_INKS, flagOf } from '../country/flags';

/** What has become of the siege for the player's country. */
const OUTCOMES = [
  ['攻城大捷', '旌旗所指，城门洞开'],
  ['守城大捷', '众志成城，敌军退去'],
  ['城池失守', '城虽失守，士气犹存'],
  ['攻城失利', '整军再战，此城必得'],
];
const VICTORIES = 2;
const DULL = { banner: toColor('808080'), ribbon: toColor('5a6a7c') };

interface Outcome {
  /** 1 for who has attacked, 2 for who has defended. */
  win: number;
  myCountry: number;
  /** Place of the outcome, from 1. */
  typeNum: number;
}

/** A siege is over, and the player's country was in it. */
export class fight_result_sys extends view_base {
  ndBurst!: Node;
  spBanner!: Sprite;
  /** Its first character. */
  txtCountry!: Label;
  spCapital!: Sprite;
  spRibbon!: Sprite;
  txtOutcome!: Label;
  txtWords!: Label;
  spSide!: Sprite;
  private outcome!: Outcome;

  override initData(outcome: Outcome): void {
    this.outcome = outcome;
  }

  override initWidget(): void {
    const { win, myCountry, typeNum } = this.outcome;
    const flag = flagOf(myCountry);
    const isWon = typeNum <= VICTORIES;
    this.autoSetSprite(this.spBanner, `art/scene/camp-banner-${flag}`);
    this.autoSetSprite(this.spCapital, `art/warbuild/capital-${flag}`);
    this.spSide.spriteFrame = frameByName(win === 1 ? 'siege-mark-attack' : 'siege-mark-defend');
    [this.txtOutcome.string, this.txtWords.string] = OUTCOMES[typeNum - 1];
    [this.txtCountry.string] = getCampName(myCountry);
    this.txtCountry.node.color = BANNER_INKS[myCountry - 1];
    this.ndBurst.active = isWon;
    for (const { node } of [this.spBanner, this.spCapital]) node.color = isWon ? WHITE : DULL.banner;
    this.spRibbon.node.color = isWon ? WHITE : DULL.ribbon;
  }
}

register(fight_result_sys);
