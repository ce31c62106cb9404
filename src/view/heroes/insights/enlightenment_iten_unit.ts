import type { Kaiwu } from '../../../../content/made/messages';
import { levelText } from '../../../../content/rules/terms';
import type { CardsatorRow } from '../../../../content/tables/heroes/heroes.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';

export interface InsightEntry {
  /** Missing while the player does not have it. */
  record?: Kaiwu.Kaiwu;
  row: CardsatorRow;
  isChosen: boolean;
  choose(cell: enlightenment_iten_unit): void;
}

/** A school of thought: its medallion, and how far the player has come in it. */
export class enlightenment_iten_unit extends BaseComponent {
  spPicture!: Sprite;
  ndLight!: Node;
  ndLock!: Node;
  lbRank!: Label;
  entry!: InsightEntry;

  initData(_index: number, entry: InsightEntry): void {
    this.entry = entry;
    const { record, row, isChosen } = entry;
    this.spPicture.node.active = !!row.open;
    this.ndLock.active = !!row.open && !record;
    this.lbRank.string = record ? levelText(record.rank) : '';
    this.setLight(false);
    if (!row.open) return;
    this.spPicture.setState(record ? 0 : 1);
    this.autoSetSprite(this.spPicture, `art/satorl/${row.icon}`);
    if (isChosen) entry.choose(this);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
  }

  didClick(): void {
    if (this.entry.row.open) this.entry.choose(this);
  }
}

register(enlightenment_iten_unit);
