import type { Cruise } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getDateByTimeStamp, getServTime } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { world_log_unit } from './world_log_unit';

/** By the type of an entry. */
const TEXTS: Record<number, number> = { 1: 1001420, 2: 1001421, 3: 1001422 };
const [LOSS, EXPULSION] = [2, 3];

/** Who has robbed and driven away whom, the player among them. */
export class world_log_sys extends view_base {
  svLog!: ScrollView<world_log_unit>;
  ndEmpty!: Node;

  override initWidget(): void {
    this.addStateLister(({ list = [] }) => this.show(list), 'MsgCruiseCheckLogRsp');
    kivra.Net.request(Proto_MAP.Cruise.MsgCruiseCheckLogReq);
  }

  private show(list: readonly Cruise.PatrolLog[]): void {
    const latest = [...list].sort((one, other) => other.time - one.time);
    this.ndEmpty.active = !latest.length;
    this.svLog.showItem(latest.map(lineOf));
  }
}

/** "今日 08:34", or with the day before it. */
function momentOf(time: number): string {
  const [{ Mo, D, H, Mi }, now] = [time, getServTime()].map(moment => getDateByTimeStamp(moment));
  return `${Mo === now.Mo && D === now.D ? '今日' : `${Mo}月${D}日`} ${H}:${Mi}`;
}

/** What an entry tells the player, who is "你" in it. */
export function lineOf({ type, time, name, tarName }: Cruise.PatrolLog) {
  const { reward, expelreward } = Config('cruiserob')?.[1] ?? {};
  const own = kivra.DataMgr.getDataInst('Role').getRoleData()?.name;
  const nameOf = (who: string) => (who === own ? '你' : playerText(who));
  const isExpulsion = type === EXPULSION;
  const isDriven = isExpulsion && tarName === own;
  return {
    showType: 5,
    str: i18n(TEXTS[type], nameOf(name), nameOf(tarName)),
    when: momentOf(time),
    // Who is driven away loses nothing.
    gains: isDriven ? [] : getItemDataAtStr(isExpulsion ? expelreward : reward, false),
    isLost: isDriven || type === LOSS,
  };
}

register(world_log_sys);
