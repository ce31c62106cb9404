/*
 * Lets the player pick a finalist from a bracket and hands the pick to whoever opened the popup.
 * The bracket is instantiated once, then given the stored list at once and again with each answer.
 * A tap in it only records the choice; confirming passes it on and closes.
 */
import type { FightParty } from '../../../../content/made/messages';
import { type Node, type Prefab, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { city_duel7_unit } from '../tournament/city_duel7_unit';

interface OpenData {
  /** Told of whom the player has chosen. */
  click(finalist: FightParty.Contestant): void;
}

/** The player chooses one of the finalists. */
export class city_duel6_pop extends view_base {
  ndChild!: Node;
  pfChild!: Prefab<city_duel7_unit>;
  private click!: OpenData['click'];
  /**
   * Undefined until a finalist is tapped; a later tap replaces the earlier one.
   */
  private chosen: FightParty.Contestant | undefined;

  override initData({ click }: OpenData): void {
    this.click = click;
  }

  override initWidget(): void {
    const bracket = this.pfChild.instantiate();
    this.ndChild.addChild(bracket);
    const show = () => {
      const { list = [] } = kivra.NewStore.getData('SecList');
      const click = (finalist: FightParty.Contestant) => {
        this.chosen = finalist;
      };
      (bracket.getComponent(this.pfChild.script) as city_duel7_unit).setData({ list, click });
    };
    // Registered before the request goes out, so the answer finds its listener; show() meanwhile
    // draws what the store holds.
    this.addStateLister(show, 'MsgSecListRsp');
    show();
    kivra.Net.request(Proto_MAP.FightParty.MsgSecListReq);
  }

  didClickSule(): void {
    // Without a choice the popup stays open and nobody is told.
    if (!this.chosen) return;
    this.click(this.chosen);
    this.close();
  }
}

register(city_duel6_pop);
