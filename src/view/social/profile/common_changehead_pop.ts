import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import type { common_head_unit } from '../../common/units/common_head_unit';
import { view_base } from '../../view_base';

const CURRENT = 1001077;
const HEROES = 1;
/** What the player has of a hero, best first. */
const Owned = { lead: 2, yes: 1, no: 0 } as const;

/** Chooses the hero whose head everybody sees. */
export class common_changehead_pop extends view_base {
  svHeads!: ScrollView<common_head_unit>;
  ndChange!: Node;
  private chosen: common_head_unit | undefined;
  private id = 0;

  override initData(): void {
    this.ndChange.active = false;
    this.svHeads.showItem(this.heads());
  }

  private get current(): number | undefined {
    return kivra.DataMgr.getDataInst('Role').getRoleData()?.head;
  }

  private heads() {
    const { DataMgr } = kivra;
    const cards = DataMgr.getDataInst('Card');
    const own = cards.getMyHeroCardData()?.id;
    const heroes = [...DataMgr.getDataInst('Bag').getItemList(HEROES), ...(cards.getGroupData().list ?? [])];
    const { current } = this;
    const click = (head: common_head_unit) => this.choose(head);
    return Object.entries(Config('card') ?? {})
      .map(([key, { lead }]) => ({ id: Number(key), lead }))
      .filter(({ id, lead }) => !lead || id === own)
      .map(({ id }) => {
        const isOwned = id === current || heroes.some(hero => hero.id === id);
        const enough = id === own ? Owned.lead : isOwned ? Owned.yes : Owned.no;
        return { id, enough, select: id === current, click };
      })
      .sort((one, other) => other.enough - one.enough || one.id - other.id);
  }

  private choose(head: common_head_unit): void {
    if (this.chosen?.isValid) this.chosen.setLight(false);
    head.setLight(true);
    this.chosen = head;
    this.id = head.data.id;
    this.ndChange.active = true;
  }

  didClickcChange(): void {
    if (this.id === this.current) {
      tell(CURRENT);
      return;
    }
    if (this.chosen?.data.enough === Owned.no) {
      kivra.ViewMgr.showTips('招募此武将后，方可换上他的头像');
      return;
    }
    kivra.Net.request(Proto_MAP.Role.MsgChangeHeadReq, { id: this.id });
    this.close();
  }
}

register(common_changehead_pop);
