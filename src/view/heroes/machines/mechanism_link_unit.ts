/*
 * Works out the state of each link between war machines and draws one link per row. links() joins
 * the player's linked types with the table and with what the machines allow, and each result
 * reaches a row through initData, which keeps it for the click handlers. A click sends a request
 * or tells the player what is lacking; nothing is changed here, so the row needs fresh data from
 * the list to show a new star.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { star_row } from '../../../kit/heroes/star_row';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { gainsOf, linkRow, machines } from './machine_rows';

export interface Link {
  type: number;
  /** Missing while the machines do not work together. */
  star?: number;
  /**
   * Comes from isItemLinkCanAct for the link's two machines. It stays a separate fact from being
   * linked, which star alone tells.
   */
  canAct: boolean;
  canRaise: boolean;
  /** The first that can be made calls loudest. */
  isFirst: boolean;
}

const TEXT = { missing: 1002958, fewStars: 1002952 };
/**
 * An id that is undefined counts as 0, and an item without a row gives an empty name, so a message
 * can always be put together.
 */
const nameOf = (id = 0) => Config('item')?.[id]?.name ?? '';

/** Two war machines that can work together. */
export class mechanism_link_unit extends BaseComponent {
  spRow!: Sprite;
  spChain!: Sprite;
  cells!: item_cell[];
  lbName!: Label;
  stars!: star_row;
  gains!: attribute_list;
  /** To link them: the first that can be, others that can, and those that cannot. */
  ndActivate!: Node[];
  ndRaise!: Node;
  ndRaiseLight!: Node;
  private link!: Link;

  initData(_index: number, link: Link): void {
    const { type, star, canAct, canRaise, isFirst } = link;
    const isActive = star !== undefined;
    // A link not yet made is drawn from its row for star 0, which supplies its name, items and
    // attributes.
    const row = linkRow(type, star ?? 0);
    this.link = link;
    this.spRow.spriteFrame = frameByName(isActive ? 'row-on' : 'row');
    this.spChain.spriteFrame = frameByName(isActive ? 'link-on' : 'link-off');
    for (const [place, cell] of this.cells.entries()) cell.setItem({ id: row?.itemid?.[place] ?? 0 });
    this.lbName.string = row?.name ?? '';
    this.stars.setStars(star);
    this.gains.setGains(gainsOf(row?.attr));
    // The index into ndActivate: 2 when the link cannot be made, 0 for the first that can, 1 for
    // the others. With canAct true and isFirst false, kind is 1 and just the second button shows,
    // provided the link is not made yet.
    const kind = !canAct ? 2 : isFirst ? 0 : 1;
    for (const [each, button] of this.ndActivate.entries()) button.active = !isActive && each === kind;
    // Gone when the table has no row for the next star. The badge inside it follows canRaise, but
    // is seen only with the button.
    this.ndRaise.active = isActive && !!linkRow(type, star + 1);
    this.ndRaiseLight.active = canRaise;
  }

  /**
   * Making a link and raising its star are the same request; only the type is sent.
   */
  private ask(): void {
    kivra.Net.request(Proto_MAP.Gear.MsgGearFettersReq, { type: this.link.type });
  }

  didClickActBtn(): void {
    const { type, canAct } = this.link;
    // The row for star 0 names the pair, so the message can be filled in before the link exists.
    const [one, other] = linkRow(type, 0)?.itemid ?? [];
    if (canAct) this.ask();
    else tell(TEXT.missing, nameOf(one), nameOf(other));
  }

  didClickUpBtn(): void {
    if (this.link.canRaise) this.ask();
    else tell(TEXT.fewStars);
  }
}

/** Links as the list shows them, with the machines that the player has. */
export function links(): Link[] {
  const mechanism = machines();
  const { fetters = [] } = kivra.NewStore.getData('GearData');
  // Carried from one step of the map to the next, so the order of getLinkType() decides who is
  // first. With A already linked and B and C ready to be linked, B gets isFirst and C does not.
  let isFirst = true;
  return mechanism.getLinkType().map(type => {
    // No entry in fetters means the two are not linked, and star stays undefined; a star of 0
    // would count as linked.
    const star = fetters.find(link => link.type === type)?.star;
    const ids = linkRow(type, 0)?.itemid ?? [];
    const canAct = mechanism.isItemLinkCanAct(ids);
    const canRaise = canAct && mechanism.isItemLinkCanUp(ids, star ?? 0);
    const link = { type, star, canAct, canRaise, isFirst: isFirst && canAct && star === undefined };
    if (link.isFirst) isFirst = false;
    return link;
  });
}

register(mechanism_link_unit);
