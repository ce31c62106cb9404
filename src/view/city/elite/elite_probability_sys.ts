import { type Node, register } from '../../../engine';
import { drawEach } from '../../../kit/copies';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { camp_banner } from './camp_banner';
import { rate_cell } from './rate_cell';

const HERO = 1;

/** Tells what the draws of a camp bring: heroes first, then all else. */
export class elite_probability_sys extends view_base {
  camp!: camp_banner;
  /** Copied for each. */
  ndHero!: Node;
  ndItem!: Node;
  private campId = 1;

  override initData({ campId = 1 }: { campId?: number } = {}): void {
    this.campId = campId;
  }

  override initWidget(): void {
    this.camp.setCamp(this.campId);
    const rows = Object.values(Config('recruitshow') ?? {}).filter(({ camp }) => camp === this.campId);
    const isHero = ({ type }: { type?: number }) => type === HERO;
    drawEach(this.ndHero, rate_cell, rows.filter(isHero), (cell, row) => cell.setData(row));
    drawEach(
      this.ndItem,
      rate_cell,
      rows.filter(row => !isHero(row)),
      (cell, row) => cell.setData(row),
    );
  }
}

register(elite_probability_sys);
