import { playerText } from '../../../content/schema/player_text';
import { BaseComponent } from '../../core/component/base_component';
import { frameByName, type Label, type Node, type RichText, register, type Sprite } from '../../engine';
import { setLevelColor } from '../../helpers/texts/colors';
import { addRtColor } from '../../helpers/texts/markup';
import { Config } from '../../tables/config';
import { look } from '../text';
import type { star_row } from './star_row';

/** A hero of the team, of the bag or of another player. */
export interface CardHero {
  id: number;
  /** In place of the hero's own. */
  name?: string;
  rank?: number;
  star?: number;
  awaken?: number;
  level?: number;
  /** The same, for heroes of the bag. */
  lv?: number;
}

/** Between the rims. */
export const ROOM = 92;
/** A name whose letters would have to be smaller takes a second line instead. */
const SMALLEST = 0.8;
/** Of the letters, where two lines stand on the plate of one. */
const DENSE = 0.7;
/** Where the name and the stars stand, alone and with a second line. */
const [ONE, TWO] = [
  [-41, -20],
  [-38, -18],
];

/** A hero as a card in the frame of his quality. */
export class hero_card extends BaseComponent {
  spGround!: Sprite;
  spHead!: Sprite;
  spFrame!: Sprite;
  ndWords!: Node;
  ndName!: Node;
  rtName!: RichText;
  lbLevel!: Label;
  stars!: star_row;
  ndMark!: Node;
  lbMark!: Label;
  ndSelect!: Node;
  /** What a tap does, also on an empty card. */
  tapped: ((card: hero_card) => void) | undefined;
  hero: CardHero | undefined;

  override onLoad(): void {
    this.node.on('click', () => this.tapped?.(this), this);
  }

  /** Without a hero it is a place to put one. */
  setHero(hero?: CardHero): void {
    this.hero = hero;
    const row = hero && Config('item')?.[hero.id];
    const quality = hero ? (row?.quality ?? 1) : 0;
    this.spFrame.spriteFrame = frameByName(`card-${quality}`);
    for (const part of [this.spGround.node, this.spHead.node, this.ndWords]) part.active = !!hero;
    if (!hero) return;
    this.spGround.spriteFrame = frameByName(`card-ground-${quality}`);
    this.autoSetSprite(this.spHead, `art/cardhead/${row?.icon}`);
    this.stars.setStars(hero.star, hero.awaken);
    setLevelColor(hero.level ?? hero.lv ?? 0, this.lbLevel);
    this.showName(hero.name ?? row?.name ?? '', hero.rank);
  }

  private showName(name: string, rank?: number): void {
    const { rtName, stars } = this;
    rtName.maxWidth = 0;
    rtName.string = playerText(name) + (rank === undefined ? '' : addRtColor(`+${rank}`, look.accent.color));
    const isLong = rtName.node.width * SMALLEST > ROOM;
    if (isLong) rtName.maxWidth = ROOM / DENSE;
    [this.ndName.y, stars.node.y] = isLong ? TWO : ONE;
  }

  /** A word on the upper corner, such as "上阵". */
  setMark(text = ''): void {
    this.lbMark.string = text;
    this.ndMark.active = !!text;
  }

  setChosen(on: boolean): void {
    this.ndSelect.active = on;
  }
}

register(hero_card);
