import type { StrategyRow } from '../../../../content/tables/offers/welfare.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { look, SHORT } from '../../../kit/text';

interface ArticleEntry {
  row: StrategyRow;
  /** Whether the player likes it, and how many do. */
  liked: boolean;
  count: number;
  open(row: StrategyRow): void;
}

const TEXT = { kind: 1001548, like: 1001547 };

/** An article in the list: a tap opens it, one on the thumb tells that it is liked. */
export class strategy_unit extends BaseComponent {
  lbKind!: Label;
  lbTitle!: Label;
  lbLike!: Label;
  lbCount!: Label;
  spLike!: Sprite;
  private entry!: ArticleEntry;

  initData(_index: number, entry: ArticleEntry): void {
    this.entry = entry;
    const { row, liked, count } = entry;
    this.lbKind.string = i18n(TEXT.kind);
    this.lbLike.string = i18n(TEXT.like);
    this.lbTitle.string = row.title ?? '';
    this.spLike.spriteFrame = frameByName(liked ? 'like-on' : 'like-off');
    this.lbCount.string = String(count);
    this.lbCount.node.color = liked ? SHORT : look.value.color;
  }

  didClickThisBtn(): void {
    this.entry.open(this.entry.row);
  }

  didClickFinger(): void {
    kivra.Net.request(Proto_MAP.Strategy.MsgStrategyAgreeReq, { id: this.entry.row.id });
  }
}

register(strategy_unit);
