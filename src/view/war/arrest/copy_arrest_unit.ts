import type { Common } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import type { WorldbossRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, type RichText, register, type Sprite } from '../../../engine';
import { datasOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName, setTxtItemColor } from '../../../helpers/texts/colors';
import { addRtProto, setRoleRichtext } from '../../../helpers/texts/markup';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getCountDownByTimeStamp, getStringBySecond } from '../../../helpers/time';
import { getRealLevel } from '../../../helpers/ways/gates';
import type { progress_bar } from '../../../kit/progress_bar';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';

interface Outlaw {
  bossCfg: WorldbossRow;
  bossData?: Common.Boss;
  /** For the player's level. */
  isOpen: boolean;
}

const TEXT = { revives: 1001273, reviving: 1001289 };
const MOST_SHARE = 99;
const DEAD = 140;

/** Who is wanted, and how much is left of him. */
export class copy_arrest_unit extends BaseComponent {
  spRow!: Sprite;
  spHead!: Sprite;
  txtName!: Label;
  blood!: progress_bar;
  ndFight!: Node;
  /** He cannot be fought right now. */
  ndFightOff!: Node;
  txtLevel!: Label;
  rewards!: item_row;
  ndRevive!: Node;
  txtRevive!: Label;
  txtReviveTime!: Label;
  ndTop!: Node;
  rtTopName!: RichText;
  txtTopShare!: Label;
  txtPeople!: Label;
  private outlaw!: Outlaw;
  private reviveSeconds = 0;

  initData(_index: number, outlaw: Outlaw): void {
    this.outlaw = outlaw;
    const { bossCfg, bossData, isOpen } = outlaw;
    const { name = '', quality, rwdname = [], lvlimit = [0, 0], pic } = bossCfg;
    this.reviveSeconds = getCountDownByTimeStamp(bossData?.expired);
    setTxtItemColor(this.txtName, { name: `【${name}】`, quality });
    this.spRow.spriteFrame = frameByName(isOpen ? 'row' : 'row-off');
    this.spHead.spriteFrame = frameByName(`boss-${pic}-head`);
    this.txtLevel.node.active = !isOpen;
    this.txtLevel.string = levelsInWords(lvlimit);
    this.rewards.setItems(rwdname);
    this.txtRevive.string = i18n(TEXT.revives);
    this.showLife();
    this.showTop();
  }

  private get percent(): number {
    const { bossCfg, bossData } = this.outlaw;
    return bossData && bossCfg.hp ? Math.floor((bossData.hp / bossCfg.hp) * 100) : 100;
  }

  private showLife(): void {
    const { isOpen } = this.outlaw;
    const isDead = this.reviveSeconds > 0;
    const percent = isDead ? 0 : Math.max(1, this.percent);
    this.blood.setProgress(percent / 100, `${percent}%`);
    this.ndRevive.active = isDead;
    this.spHead.setState(isDead ? 1 : 0);
    this.spHead.node.opacity = isDead ? DEAD : OPAQUE;
    this.ndFight.active = isOpen && !isDead;
    this.ndFightOff.active = isOpen && isDead;
    this.showReviveTime();
  }

  private showTop(): void {
    const { bossCfg, bossData, isOpen } = this.outlaw;
    const { roleList = [] } = bossData ?? {};
    const top = roleList.reduce<Common.Hitter | undefined>(
      (best, each) => (each.totalAck > (best?.totalAck ?? 0) ? each : best),
      undefined,
    );
    this.ndTop.active = !!top && isOpen && !this.reviveSeconds && this.percent !== 100;
    if (!top) return;
    this.rtTopName.string = addRtProto(setRoleRichtext(top.roleId, this.rtTopName, top.name, '', true), 'u');
    this.txtTopShare.string = `${Math.min(MOST_SHARE, Math.ceil((top.totalAck / (bossCfg.hp ?? 1)) * 100))}%`;
    this.txtPeople.string = `共${roleList.length}人`;
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.reviveSeconds) return;
    this.reviveSeconds = Math.max(0, this.reviveSeconds - dt);
    if (this.reviveSeconds) {
      this.showReviveTime();
      return;
    }
    const { bossCfg, bossData } = this.outlaw;
    if (bossData) this.outlaw = { ...this.outlaw, bossData: { ...bossData, hp: bossCfg.hp ?? 0, roleList: [] } };
    this.showLife();
    this.showTop();
  }

  private showReviveTime(): void {
    this.txtReviveTime.string = `(${getStringBySecond(Math.ceil(this.reviveSeconds), true) || ''})`;
  }

  didClickChaBtn(): void {
    const { bossCfg, bossData } = this.outlaw;
    if (isBattleOpen() || !hasTries(getOneTypeCount(COUNTER.arrest)?.today)) return;
    if (this.reviveSeconds) {
      tell(TEXT.reviving, bossCfg.name ?? '');
      return;
    }
    globalThis.BossData = { bossData, bossCfg };
    askForBattle({ name: bossCfg.name }, Proto_MAP.WorldBoss.MsgBossBattleReq, { id: bossCfg.id });
  }

  didClickLookReward(): void {
    const { id, reward = 0 } = this.outlaw.bossCfg;
    const ranks = Object.values(datasOf(Config('bossrankrwd'), 'bossid', id) ?? {});
    const showList = ranks.map(cfgInfo => ({ cfgInfo }));
    kivra.ViewMgr.showUI('arrest_reward_sys', null, 0, { botReward: reward, showList });
  }
}

/** Who has outgrown an outlaw reads for whom he is. */
function levelsInWords([lowest, highest]: readonly [number, number]): string {
  return getRealLevel() > highest ? `限${getLvName(highest)}\n以下` : `${getLvName(lowest)}\n${lang.TxtOpen}`;
}

register(copy_arrest_unit);
