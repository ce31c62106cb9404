import type { FightParty } from '../../../../content/made/messages';
import { type Node, type Prefab, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { city_duel7_unit } from '../tournament/city_duel7_unit';

interface OpenData {
  /** Whose champion is asked for, from 1. */
  group?: number;
  /** Told of whom the player has chosen. */
  click(finalist: FightParty.Contestant): void;
}

/** The player chooses one of the finalists of a group. */
export class city_duel6_pop extends view_base {
  ndChild!: Node;
  pfChild!: Prefab<city_duel7_unit>;
  private group = 1;
  private click!: OpenData['click'];
  private bracket!: city_duel7_unit;
  private chosen: FightParty.Contestant | undefined;

  override initData({ group = 1, click }: OpenData): void {
    this.group = group;
    this.click = click;
  }

  override initWidget(): void {
    const node = this.pfChild.instantiate();
    this.ndChild.addChild(node);
    this.bracket = node.getComponent(this.pfChild.script) as city_duel7_unit;
    this.showFinalists();
    this.addStateLister(() => this.showFinalists(), 'MsgSecListRsp');
    kivra.Net.request(Proto_MAP.FightParty.MsgSecListReq);
  }

  private showFinalists(): void {
    const { bracket, group } = this;
    // who has chosen already keeps the choice
    if (this.chosen) return;
    const choose = (finalist: FightParty.Contestant) => {
      this.chosen = finalist;
    };
    bracket.setData({ list: kivra.NewStore.getData('SecList').list ?? [], click: choose });
    bracket.didClickGroup(group - 1);
    // nobody of another group can be the answer
    for (const arrow of [bracket.leftButton, bracket.rightButton]) if (arrow) arrow.active = false;
  }

  didClickSule(): void {
    if (!this.chosen) return;
    this.click(this.chosen);
    this.close();
  }
}

register(city_duel6_pop);
