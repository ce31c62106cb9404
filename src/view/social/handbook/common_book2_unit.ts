import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite, WHITE } from '../../../engine';
import { getCampName, setTxtItemColor } from '../../../helpers/texts/colors';
import { smallPaintingAt } from '../../../helpers/things/figures';
import { openItemView } from '../../../helpers/things/items';
import { Config } from '../../../tables/config';

export interface BookHero {
  id: number;
  /** The player has had this hero at some time. */
  isMet: boolean;
}

const CAMPS = ['wei', 'shu', 'wu', 'qun'];
const NO_CAMP = 4;
/** Over who was never met. */
const SHADE = '#6c7aa8';

/** A hero of the handbook. */
export class common_book2_unit extends BaseComponent {
  spGround!: Sprite;
  spFigure!: Sprite;
  spFrame!: Sprite;
  spCamp!: Sprite;
  lbCamp!: Label;
  lbName!: Label;
  ndUnmet!: Node;
  private id = 0;

  static ahead(): string[] {
    const heroes = Object.values(Config('card') ?? {}).filter(({ lead }) => !lead);
    return heroes.flatMap(({ model }) => smallPaintingAt(model) ?? []);
  }

  initData(_index: number, { id, isMet }: BookHero): void {
    this.id = id;
    const { quality = 1, group = NO_CAMP, model } = Config('card')?.[id] ?? {};
    this.spGround.spriteFrame = frameByName(`card-ground-${quality}`);
    this.spFrame.spriteFrame = frameByName(`book-${quality}`);
    this.spCamp.spriteFrame = frameByName(`camp-${CAMPS[group - 1]}`);
    this.lbCamp.string = group === NO_CAMP ? '群' : getCampName(group).slice(0, 1);
    setTxtItemColor(this.lbName, { id });
    this.autoSetSprite(this.spFigure, smallPaintingAt(model) ?? '');
    for (const { node } of [this.spGround, this.spFigure]) node.color = isMet ? WHITE : SHADE;
    this.ndUnmet.active = !isMet;
  }

  didClick(): void {
    openItemView(this.id);
  }
}

register(common_book2_unit);
