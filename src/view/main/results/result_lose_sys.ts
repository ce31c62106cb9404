import { type Label, type Node, register, type TouchEvent } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { openFunction } from '../../../helpers/ways/functions';
import { battle_result } from './battle_result';

const COMFORT = 1001026;

/** A lost battle: some comfort, and the ways to become stronger. */
export class result_lose_sys extends battle_result {
  protected readonly music = 1005;
  txtLoseDes!: Label;
  /** Buttons of functions, with their ids as nicknames. */
  ndWays!: Node;
  /** The function that the player goes to from here. */
  private way: number | undefined;

  protected _initView(): void {
    const role = kivra.DataMgr.getDataInst('Role');
    this.txtLoseDes.string = i18n(COMFORT);
    for (const way of this.ndWays.children) way.active = role.getButtonOpenOrClose(way._nickName);
  }

  protected heldReward() {
    return ProReward;
  }

  didClickWay(_event: TouchEvent, btnId: unknown): void {
    this.way = btnId as number;
    this.close();
  }

  /** The way leads on from where the battle ends. */
  override onDestroy(): void {
    super.onDestroy();
    if (this.way) openFunction(this.way);
  }
}

register(result_lose_sys);
