import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Node, register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';

interface HeadData {
  id: number;
  /** False: the player does not have it. */
  enough?: boolean | number;
  /** Chosen at once. */
  select?: boolean;
  click?(head: common_head_unit): void;
}

/** A head to choose. */
export class common_head_unit extends BaseComponent {
  /** In the colour of the hero's quality. */
  spFrame!: Sprite;
  spHead!: Sprite;
  /** Covers a head that the player does not have. */
  ndHide!: Node;
  ndLight!: Node;
  ndSelect!: Node;
  data!: HeadData;

  initData(_index: number, data: HeadData): void {
    this.data = data;
    const { id, enough = true, select } = data;
    this.spFrame.spriteFrame = frameByName(`cell-${Config('card')?.[id]?.quality ?? 0}`);
    this.ndHide.active = !enough;
    this.setLight(false);
    this.autoSetRealHeadSprite(this.spHead, id);
    if (select) this.didClickNode();
  }

  setLight(on: boolean): void {
    this.ndLight.active = this.ndSelect.active = on;
  }

  didClickNode(): void {
    this.data.click?.(this);
  }
}

register(common_head_unit);
