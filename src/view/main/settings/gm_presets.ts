import { ITEM } from '../../../../content/names';
import { hostPage } from '../../../mgrs/sdk/host_page';

/** A button of the console: a command as it stands, or something to do with what the box holds. */
export interface Preset {
  name: string;
  gmStr?: string;
  run?: (input: string) => void;
}

/** Training needs most of these three, and ore wars those. */
const TRAINING = [ITEM.rankPill, ITEM.starJade, ITEM.martialNotes];
const ORE_WAR = [ITEM.pickaxe, ITEM.minersLamp, ITEM.rations];
const PLENTY = 50_000;

export function sendCommand(gmcmd: string): void {
  kivra.Net.request(Proto_MAP.System.MsgGmReq, { gmcmd });
}

function addPlenty(ids: readonly number[]): void {
  for (const id of ids) sendCommand(`additem ${id} ${PLENTY}`);
}

function watchReport(input: string): void {
  const hisId = Number(input);
  if (hisId) kivra.Net.request(Proto_MAP.History.MsgCheckHistoryReq, { hisId });
}

// the blanks at the beginning belong to the commands
export const presets: readonly Preset[] = [
  { name: '刷新0点', gmStr: 'zerorefresh 1' },
  { name: '通过350关', gmStr: 'setpass 350' },
  { name: '主角100级', gmStr: 'setrolelv 100' },
  { name: '看回放', run: watchReport },
  { name: '清理背包', gmStr: 'cleanbag 1' },
  { name: '一百亿金币', gmStr: 'roledata coin 10000000000' },
  { name: '一亿钻石', gmStr: 'roledata gold 100000000' },
  { name: '一亿经验', gmStr: 'roledata exp 100000000' },
  { name: '一亿民心', gmStr: 'roledata support 100000000' },
  { name: '一亿祝福', gmStr: 'roledata bless 100000000' },
  { name: '一亿荣誉', gmStr: 'roledata honor 100000000' },
  { name: '一亿军工令', gmStr: 'roledata armycoin 100000000' },
  { name: '发邮件', gmStr: 'mail1 1041001 1041002 1' },
  { name: '显示引导界面', run: input => hostPage().testguidestep?.(Number(input)) },
  { name: '清理邮件', gmStr: 'cleanmail 1' },
  { name: '清除装备', gmStr: ' cleanbag 2' },
  { name: '清除聊天', gmStr: ' chatclean 1' },
  { name: '所有道具', gmStr: ' addallitem 1' },
  { name: '刷黄巾军', gmStr: 'countryyellowrefresh 1' },
  { name: '黄巾军攻城', gmStr: 'countryyellowoccupy 1' },
  { name: '国战战功刷新', gmStr: 'countryrefresh 1' },
  { name: '国战换届', gmStr: 'countrynextfight 1' },
  { name: '太守奖励', gmStr: 'ownerreward 1' },
  { name: '一键权望', gmStr: 'getkingnum 1' },
  { name: '通过指定关卡', run: input => sendCommand(`setpass ${input}`) },
  { name: '主角指定等级', run: input => sendCommand(`setrolelv ${input}`) },
  { name: '按id加道具', run: input => sendCommand(`additem ${input} 1`) },
  { name: '按id使用道具', run: input => kivra.DataMgr.getDataInst('Bag').useBagItem(Number(input)) },
  { name: '加所有卡牌', gmStr: 'addcard 0' },
  { name: '加指定卡牌', run: input => sendCommand(`addcard ${input}`) },
  { name: '跳过战斗', run: () => kivra.SkillMgr.showFightEnd() },
  { name: '添加培养道具', run: () => addPlenty(TRAINING) },
  { name: '添加矿战道具', run: () => addPlenty(ORE_WAR) },
];
