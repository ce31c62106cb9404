import type { Common } from '../../../../content/made/messages';
import { Component, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { item_cell } from '../../../kit/things/item_cell';
import type { card_item_unit } from '../../heroes/team/card_item_unit';
import { GearType } from '../../heroes/team/gear_kinds';
import { type RoleTab, starsFor } from './role_tabs';
import type { ShownRole } from './shown_role';

const STARS_MISSING = 1002239;
/** From the middle of the scene to the columns of slots. */
const SIDE = 218;
/** Heights of the rows by how many there are, and the size of their slots. */
const ROWS: Record<number, { heights: readonly number[]; scale: number }> = {
  1: { heights: [0], scale: 1.1 },
  2: { heights: [56, -68], scale: 1.1 },
  3: { heights: [112, 0, -112], scale: 1.08 },
};
/** The slots of war souls are higher. */
const SOUL_SCALE = 0.96;

/** What a hero wears of one kind, on both sides of him. It can only be looked at. */
export class worn_slots extends Component {
  gear!: card_item_unit[];
  /** Slots for war souls have a shape of their own. */
  souls!: card_item_unit[];
  /** Places for what has no slots: advisers, trigrams and troops. */
  places!: Node[];
  things!: item_cell[];

  show({ gear }: RoleTab, role: ShownRole, hero: Common.Member): void {
    const { family, slots = 0, type } = gear ?? {};
    const pieces = family ? role.worn[family](hero.pos) : [];
    const isSoul = type === GearType.Soul;
    arrange(nodesOf(this.gear), type && !isSoul ? slots : 0);
    arrange(nodesOf(this.souls), isSoul ? slots : 0);
    if (type) this.showGear(isSoul ? this.souls : this.gear, slots, { type, pieces, hero, role });
    this.showThings(type ? 0 : slots, pieces);
  }

  /** `raised`: their levels count. */
  showThings(slots: number, pieces: readonly Common.Item[] = [], raised = false): void {
    arrange(this.places, slots);
    for (const [index, cell] of this.things.entries()) {
      const piece = pieces.find(({ id, equipIndex }) => id && equipIndex === index + 1);
      cell.node.active = !!piece;
      if (piece) cell.setItem({ id: piece.id, lv: raised ? piece.lv : undefined });
    }
  }

  private showGear(
    cells: readonly card_item_unit[],
    slots: number,
    { type, pieces, hero, role }: { type: GearType; pieces: Common.Item[]; hero: Common.Member; role: ShownRole },
  ): void {
    const isOnly = slots === 1;
    const isSoul = type === GearType.Soul;
    const scale = isSoul ? SOUL_SCALE : ROWS[Math.ceil(slots / 2)].scale;
    for (const [index, cell] of cells.slice(0, slots).entries()) {
      const item = pieces.find(({ equipIndex }) => equipIndex === index + 1 || (isOnly && !equipIndex));
      const stars = isSoul ? starsFor(index + 1) : 0;
      cell.setData({
        type,
        item,
        index,
        cardPos: hero.pos,
        bgScale: scale,
        otherData: role.isOther,
        hideButton: !!item,
        isCloseClick: !item,
        ...(hero.star < stars && { lock: true, name: i18n(STARS_MISSING, stars) }),
      });
    }
  }
}

const nodesOf = (cells: readonly Component[]) => cells.map(({ node }) => node);

/** Shows as many, in rows of two. */
function arrange(places: readonly Node[], count: number): void {
  const { heights } = ROWS[Math.ceil(count / 2)] ?? { heights: [] };
  for (const [index, node] of places.entries()) {
    node.active = index < count;
    if (!node.active) continue;
    node.x = index % 2 ? SIDE : -SIDE;
    node.y = heights[Math.floor(index / 2)];
  }
}

register(worn_slots);
