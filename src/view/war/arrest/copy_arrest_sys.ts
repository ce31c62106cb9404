import { COUNTER } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getCountDownByTimeStamp, getStringBySecond } from '../../../helpers/time';
import { isLvOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { copy_arrest_unit } from './copy_arrest_unit';

/** Bosses whom the whole server hunts, each for some levels. */
export class copy_arrest_sys extends view_base {
  txtCount!: Label;
  txtTime!: Label;
  svBosses!: ScrollView<copy_arrest_unit>;

  override initWidget(): void {
    this.showTries();
    this.showBosses();
    this.followState(() => this.showBosses(), 'MsgUpdateOneBossDataPsp', 'MsgWorldBossInfoRsp');
    this.followState(() => this.showTries(), 'MsgAllCountRsp', 'MsgCountUpdate');
  }

  /** One try after the other comes back. */
  private showTries(): void {
    const { today = 0, nextcount = 0 } = getOneTypeCount(COUNTER.arrest) ?? {};
    this.txtCount.string = String(today);
    this.txtTime.string = '';
    this.setDownTimestamp(getCountDownByTimeStamp(nextcount) ? nextcount : 0);
  }

  override timeDown(): void {
    const left = getCountDownByTimeStamp(getOneTypeCount(COUNTER.arrest)?.nextcount);
    this.txtTime.string = `(${getStringBySecond(left)})`;
  }

  override timeEnd(): void {
    this.txtTime.string = '';
    kivra.Net.request(Proto_MAP.Count.MsgAllCountReq);
  }

  private showBosses(): void {
    const { bossInfo } = kivra.NewStore.getData('BossInfo');
    const bosses = Object.values(Config('worldboss') ?? {}).map(bossCfg => ({
      bossCfg,
      bossData: dataOf(bossInfo, 'id', bossCfg.id),
      isOpen: isLvOpen(bossCfg.lvlimit ?? [0, 0]),
    }));
    this.svBosses.showItem([...bosses.filter(({ isOpen }) => isOpen), ...bosses.filter(({ isOpen }) => !isOpen)]);
  }
}

register(copy_arrest_sys);
