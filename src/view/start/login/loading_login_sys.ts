import { type Label, type Node, register, type Sprite } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { getLoadingSpNum, getLogoSpNum } from '../../../helpers/storage';
import { view_base } from '../../view_base';
import { fitLogo } from './login_pictures';

const TEXTS = { progress: 37016, tips: 37015, ruleContent: 37002 };
/** The bar tells nothing about real progress: it is full after this time. */
const SECONDS = 2;
/** The pictures that stand there from the start. */
const FIRST = 1;

/** Covers the way from the login screen to the first scene. */
export class loading_login_sys extends view_base {
  /** Width of the full bar. */
  maxWidth = 600;

  spBg!: Sprite;
  spLogo!: Sprite;
  ndProgress!: Node;
  /** The head of the bar, and its filled part. */
  loginBar!: Node;
  loginNode!: Node;
  txtPercent!: Label;
  progress2Label!: Label;
  txtTips!: Label;
  txtRuleContent!: Label;

  private background: number | false = FIRST;
  private logo: number | false = FIRST;

  override onLoad(): void {
    super.onLoad();
    this.ndProgress.active = !globalThis.HideLoginProgress;
    const texts: [Label, number][] = [
      [this.progress2Label, TEXTS.progress],
      [this.txtTips, TEXTS.tips],
      [this.txtRuleContent, TEXTS.ruleContent],
    ];
    for (const [label, id] of texts) label.string = getErrTxt(id) || label.string;
  }

  override update(dt: number): void {
    super.update(dt);
    this.showPictures();
    const { loginBar, loginNode, maxWidth, txtPercent } = this;
    loginBar.x = Math.min(maxWidth, loginBar.x + (maxWidth * dt) / SECONDS);
    loginNode.width = loginBar.x;
    txtPercent.string = `${Math.floor((loginBar.x / maxWidth) * 100)}%`;
  }

  /** A host page may choose other pictures at any time. */
  private showPictures(): void {
    const background = getLoadingSpNum();
    const logo = getLogoSpNum();
    if (background && background !== this.background)
      this.autoSetSprite(this.spBg, `art/loginLogo/login${background}`, undefined, true);
    if (logo && logo !== this.logo)
      this.autoSetSprite(this.spLogo, `art/loginLogo/logo${logo}`, () => fitLogo(this.spLogo.node), true);
    this.background = background;
    this.logo = logo;
  }
}

register(loading_login_sys);
