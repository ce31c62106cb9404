import { HOURS } from '../../../../content/names';
import { type Label, type Node, register } from '../../../engine';
import { getActOpenData, getLimitActTimeTime } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { getPreSeconds, getStringBySecond } from '../../../helpers/time';
import { isWarRunning } from '../../../helpers/ways/legions';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { legion_crest } from '../legions/legion_crest';
import type { legion_battle_unit } from './legion_battle_unit';
import { idOfLegion, pointsText } from './standings';

const TEXT = {
  hours: 1001213,
  open: 1002130,
  left: 1001231,
  fighting: 1001220,
  free: 1002131,
  rule: 1001233,
  ruleTitle: 1001115,
};

/** What the hub gives to its pages. */
interface PageData {
  initData?: { enterSceneId?: number };
}

/** The war of the legions: its fields, who leads, and who won the last one. */
export class legion_battle_sys extends view_base {
  /** Shown while it goes on. */
  ndInfo!: Node;
  lbOpen!: Label;
  lbTime!: Label;
  /** Shown while it does not. */
  ndHours!: Node;
  lbHours!: Label;
  ndLeaders!: Node;
  crests!: legion_crest[];
  medals!: Node[];
  lbLeaders!: Label[];
  lbPoints!: Label[];
  fields!: row_grid<legion_battle_unit>;
  lbLegion!: Label;
  lbPlayer!: Label;
  private state: 'closed' | 'open' | 'ended' = 'closed';
  /** The field to which the player comes back from a battle. */
  private enterSceneId = 0;

  override initData({ initData }: PageData = {}): void {
    this.enterSceneId = initData?.enterSceneId ?? 0;
  }

  override initWidget(): void {
    this.askForResults();
    this.showHours();
    this.addStateLister(() => this.hearWar(), 'AlliWarInfoUpdate');
    this.followState(() => this.showWinners(), 'MsgLastRankRsp');
    this.addStateLister(sceneData => {
      kivra.ViewMgr.showUI('legion_battlelist_sys', null, 0, { sceneData });
    }, 'MsgEnterSceneRsp');
    this.addStateLister(() => this.finish(), 'MsgAlliWarEndRsp');
    this.showAll();
    this.comeBack();
  }

  /** After a battle the player is taken to its field again, or sees how the war has ended meanwhile. */
  private comeBack(): void {
    const { enterSceneId: sceneId } = this;
    if (!sceneId) return;
    if (isWarRunning()) {
      globalThis.EnterSceneId = sceneId;
      kivra.Net.request(Proto_MAP.AllianceWar.MsgEnterSceneReq, { sceneId });
    } else this.finish();
  }

  private askForResults(): void {
    const { MsgLastRankReq, MsgGetPointRwdInfoReq } = Proto_MAP.AllianceWar;
    kivra.Net.request(MsgLastRankReq);
    kivra.Net.request(MsgGetPointRwdInfoReq);
  }

  // ---- its hours

  override update(dt: number): void {
    super.update(dt);
    const end = getActOpenData(HOURS.legionWar);
    if (end && this.state === 'closed') this.open();
    if (this.state !== 'open') return;
    if (end) this.lbTime.string = i18n(TEXT.left, getStringBySecond(end - getPreSeconds()) || '');
    else {
      this.stop('closed');
      this.askForResults();
    }
  }

  private open(): void {
    this.state = 'open';
    this.ndInfo.active = true;
    this.ndHours.active = false;
    this.lbOpen.string = i18n(TEXT.open);
    // asked anew at each opening: an old question must not be sent again
    kivra.Net.requestList([[Proto_MAP.AllianceWar.MsgAlliWarInfoReq]]);
    this.askForResults();
    this.showAll();
  }

  private stop(state: 'closed' | 'ended'): void {
    this.state = state;
    this.showHours();
    this.showAll();
  }

  private showHours(): void {
    this.ndInfo.active = false;
    this.ndHours.active = true;
    this.lbHours.string = i18n(TEXT.hours, getLimitActTimeTime(HOURS.legionWar));
  }

  /** It has been decided. */
  private finish(): void {
    this.stop('ended');
    kivra.ViewMgr.showUI('legion_result_sys');
  }

  // ---- what goes on

  private hearWar(): void {
    if (isWarRunning()) this.showAll();
    else this.stop('ended');
  }

  private showAll(): void {
    this.showLeaders();
    this.showFields();
    this.showWinners();
  }

  private showFields(): void {
    const { sceneList = [], activeList = [] } = kivra.NewStore.getData('WarInfo');
    const allCount = sceneList.reduce((sum, { count }) => sum + count, 0);
    const fields = Object.entries(Config('alliscene') ?? {}).map(([key, cfgScene]) => {
      const id = Number(key);
      const sceneCount = sceneList.find(({ sceneId }) => sceneId === id)?.count ?? 0;
      const sceneData = { allCount, sceneCount, sceneAct: activeList.includes(id) };
      return { id, cfgScene, sceneData, batIn: this.state === 'open' };
    });
    this.fields.showItem(fields);
  }

  private showLeaders(): void {
    const { aidList = [] } = kivra.NewStore.getData('WarInfo');
    this.ndLeaders.active = this.state === 'open' && aidList.length > 0;
    this.crests.forEach((crest, place) => {
      const { aname = '', point = 0 } = aidList[place] ?? {};
      crest.node.active = point > 0;
      this.medals[place].active = point > 0;
      crest.setLegion(idOfLegion(aname), aname);
      this.lbLeaders[place].string = point ? aname : i18n(TEXT.free);
      this.lbPoints[place].string = point ? pointsText(point) : '';
    });
  }

  private showWinners(): void {
    const { aidList = [], roleList = [] } = kivra.NewStore.getData('LastRankList');
    const isOpen = this.state === 'open';
    this.lbLegion.string = isOpen ? i18n(TEXT.fighting) : (aidList[0]?.aname ?? lang.NotHave);
    this.lbPlayer.string = isOpen ? i18n(TEXT.fighting) : (roleList[0]?.name ?? lang.NotHave);
  }

  // ---- buttons

  didClickDetail(): void {
    kivra.ViewMgr.showUI('legion_batrank_sys');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule, TEXT.ruleTitle);
  }

  didClickReward(): void {
    kivra.ViewMgr.showUI('legion_reward_sys');
  }
}

register(legion_battle_sys);
