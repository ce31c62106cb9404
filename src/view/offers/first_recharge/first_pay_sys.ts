import { type Label, register } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { first_pay_offer } from './first_pay_offer';

/** A hero for the first payment. */
export class first_pay_sys extends first_pay_offer {
  figure!: entity_static_player;
  txtName!: Label;
  rewards!: item_row;
  private heroId: number | undefined;

  override initWidget(): void {
    this.addStateLister(({ result }) => {
      this.showState();
      if (result) this.celebrate(this.heroId);
    }, 'MsgGetNewRechargeRwdRsp');
    this.addStateLister(() => this.showState(), 'MsgNewRechargeInfoRsp');
    this.showHero();
    this.showState();
  }

  private showHero(): void {
    const [hero, ...others] = this.rules[0]?.reward ?? [];
    if (!hero) return;
    this.heroId = hero.id;
    this.figure.setRoleImage(Config('card')?.[hero.id]?.model ?? hero.id, null, true);
    setTxtItemColor(this.txtName, hero);
    this.rewards.setItems(others);
  }

  private showState(): void {
    this.showControls(this.info?.status?.[0]);
  }

  didClickGet(): void {
    this.claim(1);
  }
}

register(first_pay_sys);
