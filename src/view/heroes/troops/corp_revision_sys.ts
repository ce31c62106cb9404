import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { corp_item_unit } from './corp_item_unit';
import { Formation, Obstacle, SLOTS } from './formation';

const REASONS = { [Obstacle.SameKind]: 1002932, [Obstacle.Full]: 1002985 };

const qualityOf = ({ id }: Common.Item) => Config('item')?.[id]?.quality ?? 1;

/** Chooses the four troops that march along. */
export class corp_revision_sys extends view_base {
  svSlots!: ScrollView<corp_item_unit>;
  svTroops!: ScrollView<corp_item_unit>;
  ndEmpty!: Node;
  private troops: Common.Item[] = [];
  private formation!: Formation;

  override initWidget(): void {
    const { corpsBag = [] } = kivra.DataMgr.getDataInst('Bag').getStoreBag();
    this.troops = [...corpsBag].sort((one, other) => qualityOf(other) - qualityOf(one) || one.id - other.id);
    this.formation = new Formation(this.troops);
    this.ndEmpty.active = !corpsBag.length;
    this.show();
  }

  private show(): void {
    const { formation } = this;
    this.svSlots.showItem(
      SLOTS.map(slot => ({
        item: formation.at(slot),
        showUp: true,
        showDetail: true,
        isLit: formation.lit === slot,
        click: () => this.clear(slot),
        addClick: () => this.light(slot),
      })),
    );
    this.svTroops.showItem(
      this.troops.map(troop => ({
        item: troop,
        showDetail: true,
        showMask: !!formation.slotOf(troop.uid),
        click: () => this.pick(troop),
        maskClick: () => this.clear(formation.slotOf(troop.uid)),
      })),
    );
  }

  private light(slot: number): void {
    this.formation.lit = slot;
    this.show();
  }

  private clear(slot = 0): void {
    this.formation.clear(slot);
    this.show();
  }

  private pick(troop: Common.Item): void {
    const obstacle = this.formation.place(troop);
    if (obstacle) tell(REASONS[obstacle]);
    else this.show();
  }

  didClickSave(): void {
    kivra.Net.request(Proto_MAP.Corps.MsgEquipCorpsReq, { list: this.formation.list });
    this.close();
  }
}

register(corp_revision_sys);
