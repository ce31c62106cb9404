import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { hero_card } from '../../../kit/heroes/hero_card';
import { Config } from '../../../tables/config';

interface PlaceData {
  /** From 0. */
  index: number;
  /** Who stands there; the name of another player's own hero comes with him. */
  detail?: Common.Member & { otherName?: string };
  /** The line-up is another player's. */
  other?: boolean;
}

/** A place in a line-up, with the hero who stands there. */
export class card_layout_unit extends BaseComponent {
  card!: hero_card;

  initData(_index: number, { index, detail, other }: PlaceData): void {
    this.card.setMark(String(index + 1));
    this.card.setHero(detail && { ...detail, name: nameOf(detail, other) });
  }
}

function nameOf({ id, otherName }: NonNullable<PlaceData['detail']>, isOther = false): string | undefined {
  const { lead, name } = Config('card')?.[id] ?? {};
  const own = lead && !isOther ? kivra.DataMgr.getDataInst('Role').getRoleData()?.name : undefined;
  return otherName ?? own ?? name;
}

register(card_layout_unit);
