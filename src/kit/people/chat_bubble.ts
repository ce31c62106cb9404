import { Component, frameByName, type Label, type Layout, type RichText, register, type Sprite } from '../../engine';
import { setQualityColor } from '../../helpers/texts/colors';

export interface BubbleLine {
  name: string;
  /** Of the name. */
  quality?: number;
  /** Markup; what players write goes through `playerText` first. */
  text: string;
  /** "shared" stands out: it leads somewhere. */
  kind?: 'other' | 'own' | 'shared';
}

const FRAMES = { other: 'bubble', own: 'bubble-own', shared: 'bubble-link' };
const NAME_HEIGHT = 30;
/** Room for the tip of a bubble, and at its round end. */
const TIP = 30;
const END = 20;

/** What somebody has said, as high as it is long. */
export class chat_bubble extends Component {
  lbName!: Label;
  pnlText!: Layout;
  spBubble!: Sprite;
  rtText!: RichText;
  private isOwn = false;

  override onLoad(): void {
    this.pnlText.node.on('size-changed', this.fit, this);
  }

  setLine({ name, quality, text, kind = 'other' }: BubbleLine): void {
    const { pnlText, lbName } = this;
    this.isOwn = kind === 'own';
    this.spBubble.spriteFrame = frameByName(FRAMES[kind]);
    lbName.string = `${name}:`;
    setQualityColor(lbName, quality);
    pnlText.padLeft = this.isOwn ? END : TIP;
    pnlText.padRight = this.isOwn ? TIP : END;
    this.rtText.string = text;
    pnlText.updateLayout();
    this.fit();
  }

  /** The tip looks to whoever speaks. */
  private fit(): void {
    const { node, lbName, pnlText, isOwn } = this;
    const side = (isOwn ? 0.5 : -0.5) * node.width;
    node.height = NAME_HEIGHT + pnlText.node.height;
    for (const part of [lbName.node, pnlText.node]) part.setAnchor(isOwn ? 1 : 0, 1);
    lbName.node.setPosition(side * 0.95, node.height / 2);
    pnlText.node.setPosition(side, node.height / 2 - NAME_HEIGHT);
  }
}

register(chat_bubble);
