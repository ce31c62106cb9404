import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { drawEach } from '../../../kit/copies';
import type { tab_bar } from '../../../kit/tab_bar';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import { prize_option } from './prize_option';

const NOTHING_CHOSEN = 1002173;

/** The player chooses one thing out of three kinds of gifts, once. Only hosts open it. */
export class monthmid_rollsel_sys extends view_base {
  tabs!: tab_bar;
  ndOption!: Node;
  btnSure!: Node;
  /** What can be chosen, by kind from 1. */
  private reward: Record<number, readonly CellItem[]> = {};
  private pos = 0;

  override initData({ reward }: { reward: Record<number, readonly CellItem[]> }): void {
    this.reward = reward;
  }

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgFujiaWordInfoRsp');
    this.tabs.choose((this.chosen?.type ?? 1) - 1);
  }

  /** The choice that has been made. */
  private get chosen() {
    return kivra.NewStore.getData('Fujia').circleRwd?.[0];
  }

  private get type(): number {
    return this.tabs.index + 1;
  }

  showType(): void {
    this.pos = 0;
    this.show();
  }

  private show(): void {
    const { chosen, type } = this;
    const pos = chosen ? chosen.type === type && chosen.pos : this.pos;
    this.btnSure.active = !chosen;
    drawEach(this.ndOption, prize_option, this.reward[type] ?? [], (option, item, place) =>
      option.setOption(item, place + 1 === pos, () => this.choose(place + 1)),
    );
  }

  private choose(pos: number): void {
    if (this.chosen) return;
    this.pos = pos;
    this.show();
  }

  didClickSure(): void {
    const { type, pos } = this;
    if (pos) kivra.Net.request(Proto_MAP.Activity.MsgGetInitFujiaWordReq, { type, pos });
    else tell(NOTHING_CHOSEN);
  }
}

register(monthmid_rollsel_sys);
