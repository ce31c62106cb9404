import { BaseComponent } from '../../../core/component/base_component';
import type { PictureSprite } from '../../../core/pictures/shown_picture';
import { type Node, register } from '../../../engine';
import { getBgSpNum, getLogoSpNum } from '../../../helpers/storage';

/** Room for a logo: high ones are bound by the height, wide ones by the width. */
const LOGO = { width: 578, height: 301 };
/** The background that the painted landscape stands for. */
const PAINTED = 1;
const LANDSCAPE = 'login_scenery';

const chosenBackground = () => getBgSpNum() || PAINTED;

/** Has the landscape fetched, if there is to be one, before the screen itself can ask for it. */
export function prepareLandscape(): void {
  if (chosenBackground() === PAINTED) kivra.ResMgr.fetchPref(LANDSCAPE);
}

/** Logo and background of the login screen as the settings choose them, by numbers. */
export class login_pictures extends BaseComponent {
  bgLogo!: PictureSprite;
  bgBigImgSp!: PictureSprite;
  /** Shown where no logo is chosen. */
  ndTitle!: Node;
  /** Holds the landscape where no other background is chosen. */
  ndLandscape!: Node;

  private logo: number | false | undefined;
  private background: number | undefined;

  override update(dt: number): void {
    super.update(dt);
    // a native shell may replace the numbers at any time
    const logo = getLogoSpNum();
    const background = chosenBackground();
    if (logo !== this.logo || background !== this.background) this.show(logo, background);
  }

  /** The player is in the game: what filled the screen needs much memory. */
  override onDisable(): void {
    super.onDisable();
    this.background = undefined;
    this.ndLandscape.destroyAllChildren();
    this.releaseNetPath(this.bgBigImgSp, this.bgBigImgSp._picPath ?? undefined);
  }

  private showLandscape(): void {
    kivra.ResMgr.loadPref(LANDSCAPE, (_error, node) => {
      if (!node) return;
      if (this.background === PAINTED && !this.ndLandscape.children.length) this.ndLandscape.addChild(node);
      else node.destroy();
    });
  }

  private show(logo: number | false, background: number): void {
    this.logo = logo;
    this.background = background;
    this.ndTitle.active = !logo;
    this.bgLogo.node.active = !!logo;
    this.ndLandscape.active = background === PAINTED;
    if (background === PAINTED) this.showLandscape();
    this.bgBigImgSp.node.active = background !== PAINTED;
    const wanted: [PictureSprite, string][] = [];
    if (logo) wanted.push([this.bgLogo, `art/loginLogo/logo${logo}`]);
    if (background !== PAINTED) wanted.push([this.bgBigImgSp, `art/loginLogo/bg${background}`]);
    this.autoSetSpriteBat(wanted, () => {
      fitLogo(this.bgLogo.node);
      if (globalThis.WaitLoadFinish) kivra.NewStore.triggerDesignListener('LoadBGFinished');
    });
  }
}

export function fitLogo(node: Node): void {
  const { width, height } = node;
  if (width && height) node.scale = Math.min(1, height >= width ? LOGO.height / height : LOGO.width / width);
}

register(login_pictures);
