import type { RichTextEvents } from '../../core/texts/rich_text_events';
import {
  type Button,
  Component,
  frameByName,
  type Label,
  type Layout,
  type Node,
  type RichText,
  register,
  type Sprite,
} from '../../engine';
import { setQualityColor } from '../../helpers/texts/colors';
import { addRtColor } from '../../helpers/texts/markup';
import { look } from '../text';

interface BubbleLine {
  /** Nobody says a notice. */
  name?: string;
  /** The name has its colour. */
  quality?: number;
  /** Markup; what players write goes through `playerText` first. */
  text: string;
  kind?: 'other' | 'own' | 'notice';
  /** Stands before a line that leads somewhere. */
  icon?: string;
}

const FRAMES = { other: 'bubble', own: 'bubble-own', notice: 'bubble-note' };
const NAME_HEIGHT = 30;
/** Room for the tip of a bubble, at its round end, and where a notice fades out. */
const [TIP, END, FADE] = [30, 20, 60];
/** From the sides of the row to a name. */
const INDENT = 16;

/** What somebody has said, as high as it is long. */
export class chat_bubble extends Component {
  lbName!: Label;
  pnlText!: Layout;
  spBubble!: Sprite;
  spIcon!: Sprite;
  /** The room of the icon. */
  ndIcon!: Node;
  rtText!: RichText;
  /** What the links of the text do. */
  events!: RichTextEvents;
  /** Below all: who has spoken. */
  ndSpeaker!: Node;
  /** Leads where the line does. */
  btnLink!: Button;
  private kind: keyof typeof FRAMES = 'other';

  override onLoad(): void {
    this.pnlText.node.on('size-changed', this.fit, this);
  }

  setLine({ name = '', quality, text, kind = 'other', icon }: BubbleLine): void {
    const { pnlText, lbName, ndIcon } = this;
    const isNotice = kind === 'notice';
    this.kind = kind;
    this.spBubble.spriteFrame = frameByName(icon && kind === 'other' ? 'bubble-link' : FRAMES[kind]);
    lbName.string = name && !isNotice ? `${name}：` : '';
    if (quality) setQualityColor(lbName, quality);
    ndIcon.active = this.btnLink.enabled = !!icon;
    if (icon) this.spIcon.spriteFrame = frameByName(icon);
    pnlText.padLeft = isNotice ? FADE : kind === 'own' ? END : TIP;
    pnlText.padRight = isNotice ? FADE : kind === 'own' ? TIP : END;
    this.rtText.string = isNotice ? addRtColor(text, look.accent.color) : text;
    pnlText.updateLayout();
    this.fit();
  }

  /** The tip looks to whoever speaks. */
  private fit(): void {
    const { node, lbName, pnlText, kind, ndSpeaker } = this;
    const side = { other: -0.5, own: 0.5, notice: 0 }[kind];
    const above = kind === 'notice' ? 0 : NAME_HEIGHT;
    node.height = above + pnlText.node.height;
    for (const part of [lbName.node, pnlText.node, ndSpeaker]) part.setAnchor(side + 0.5, 1);
    const top = node.height / 2;
    lbName.node.setPosition(side * (node.width - 2 * INDENT), top);
    pnlText.node.setPosition(side * node.width, top - above);
    ndSpeaker.setPosition(side * node.width, top);
    ndSpeaker.setSize(Math.max(lbName.node.width + INDENT, pnlText.node.width), node.height);
  }
}

register(chat_bubble);
