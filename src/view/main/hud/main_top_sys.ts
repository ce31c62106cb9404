import { SETTING, VIEW } from '../../../../content/names';
import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Label, register, type Sprite } from '../../../engine';
import { setLevelColor } from '../../../helpers/texts/colors';
import { formatLongNumber, formatNumToBig } from '../../../helpers/texts/numbers';
import { getServTime } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { flyUp } from '../../../kit/fly_up';
import { swell } from '../../../kit/pulse';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import { isHudCovered } from './hud_cover';

/** Where gains begin to fly. */
const GAIN_PLACE = [23, 0] as const;

type Currency = 'coin' | 'gold' | 'exp';

/** Who plays, and how much of the three main currencies there is. Gains make their counter swell and fly up beside it. */
export class main_top_sys extends view_base {
  vexaCoin!: VexaNumber;
  vexaDiamond!: VexaNumber;
  /** Shows `exp`. */
  vexaHonour!: VexaNumber;
  txtCoin!: Label;
  txtDiamond!: Label;
  txtHonour!: Label;
  txtRoleName!: Label;
  txtRoleLv!: Label;
  spRoleHead!: Sprite;
  /** Only some bars have a clock. */
  txtTime: Label | undefined;
  /** Scale of the counters at rest. */
  normal = 0.8;

  override initWidget(): void {
    this.addStateLister(() => this.showRole(), 'MsgRoleDataRsp');
    this.addStateLister(({ data = [] }) => {
      for (const { name } of data) this.showGain(name);
      this.showRole();
    }, 'MsgRoleAttrUpdate');
    this.addStateLister(() => this.makeRoom(), 'openChat');
    this.makeRoom();
    this.showRole();
    const { txtTime } = this;
    if (!txtTime) return;
    const showTime = () => {
      txtTime.string = clockText(getServTime());
    };
    showTime();
    this.schedule(showTime, 1);
  }

  private makeRoom(): void {
    const covered = isHudCovered();
    for (const part of this.node.children) part.active = !covered;
  }

  private get role() {
    return kivra.NewStore.getData('roleInfo').roleData;
  }

  private get counters(): Record<Currency, [counter: VexaNumber, gain: Label]> {
    return {
      coin: [this.vexaCoin, this.txtCoin],
      gold: [this.vexaDiamond, this.txtDiamond],
      exp: [this.vexaHonour, this.txtHonour],
    };
  }

  private showRole(): void {
    const { role } = this;
    if (!role) return;

    const decimals = setting(SETTING.coinDecimals, 1);
    for (const [currency, [counter]] of Object.entries(this.counters)) {
      counter.number = formatNumToBig(role[currency as Currency] ?? 0, decimals);
    }
    this.txtRoleName.string = role.name;
    setLevelColor(role.lv, this.txtRoleLv);
    this.autoSetRealHeadSprite(this.spRoleHead, role.head);
  }

  // ---- gains

  private showGain(currency: string): void {
    const [counter, label] = this.counters[currency as Currency] ?? [];
    const gain = (this.role as unknown as Record<string, number>)[`add${currency}`];
    if (!counter || !(gain > 0)) return;
    swell(counter.node, this.normal);
    flyUp(label, formatLongNumber(gain, 0), GAIN_PLACE, { wait: 0.4 });
  }

  // ---- buttons

  didClickRecharge(): void {
    openDesignatedUI(VIEW.recharge);
  }

  didClickDetail(): void {
    openDesignatedUI(VIEW.role);
  }
}

function clockText(second: number): string {
  return new Date(second * 1000).toTimeString().slice(0, 'hh:mm:ss'.length);
}

register(main_top_sys);
