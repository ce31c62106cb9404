import type { WarfareRow } from '../../../../content/tables/war/war.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';

const EARNED = 1002481;

/** A way to earn exploits, and what it has brought today. */
export class fight_reward_unit extends BaseComponent {
  spIcon!: Sprite;
  txtName!: Label;
  txtEarned!: Label;

  initData(index: number, { warCfg: { dec = '', picture } }: { warCfg: WarfareRow }): void {
    this.autoSetSprite(this.spIcon, `art/war/${picture}`);
    this.txtName.string = dec;
    this.txtEarned.string = i18n(EARNED, kivra.NewStore.getData('fightWorld').taskproc?.[index] ?? 0);
  }
}

register(fight_reward_unit);
