import type { GuidestepRow } from '../../../../content/tables/main/guide.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, type RichText, register, type Sprite } from '../../../engine';
import { placePoint } from './edges';

const MIRRORED = 2;
const THE_PLAYER = -1;
/** Jobs of the player's own hero, whose picture tells what the player looks like. */
const MAIN_JOB = 1;

/** Who leads the player, and what they say. */
export class guide_speaker extends BaseComponent {
  ndGrilBg!: Node;
  ndGirl!: Node;
  spGirl!: Sprite;
  ndDialog!: Node;
  ndDialogBg!: Node;
  rtContent!: RichText;

  show(step: GuidestepRow): void {
    this.showBubble(step);
    this.showFigure(step);
  }

  private showBubble({ chat, dialog, dialogpos, dialogsize, dialogwidget, talkwidth, talkpos }: GuidestepRow): void {
    const isShown = !!chat && !!dialog && !!dialogpos;
    this.ndDialog.active = isShown;
    if (!isShown) return;
    if (dialogsize) this.ndDialog.setSize(...dialogsize);
    this.ndDialogBg.scaleX = dialog === MIRRORED ? -1 : 1;
    if (talkwidth) this.rtContent.maxWidth = talkwidth;
    this.rtContent.string = chat;
    const [x, y] = talkpos ?? [0, 0];
    this.rtContent.node.setPosition(x, this.ndDialog.height - y);
    const place = placePoint(dialogpos, dialogwidget);
    this.ndDialog.setPosition(place.x, place.y);
  }

  private showFigure({ girl, girlpos, girlpng, girlscale, girlwidget }: GuidestepRow): void {
    const isShown = !!girl && !!girlpos;
    this.ndGrilBg.active = isShown;
    if (!isShown) return;
    const scale = (girlscale || 100) / 100;
    this.ndGirl.setScale(girl === MIRRORED ? -scale : scale, scale);
    const picture = girlpng === THE_PLAYER ? ownPicture() : girlpng;
    if (picture) this.autoSetSprite(this.spGirl, `art/guide/${picture}`, undefined, true);
    const place = placePoint(girlpos, girlwidget);
    this.ndGrilBg.setPosition(place.x, place.y);
  }
}

function ownPicture(): string {
  const [own] = kivra.NewStore.getData('partnerInfo').partner ?? [];
  return own?.job === MAIN_JOB ? 'zhujue1' : 'zhujue2';
}

register(guide_speaker);
