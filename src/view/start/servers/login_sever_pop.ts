import type { ServerEntry } from '../../../../content/schema/login';
import {
  type Align,
  type Button,
  cloneNode,
  Label,
  type Node,
  type Prefab,
  register,
  type Scroll,
} from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { formatString } from '../../../helpers/texts/text';
import { view_base } from '../../view_base';
import { login_sever_unit } from './login_sever_unit';
import { login_severs_unit } from './login_severs_unit';

const TEXT = { recent: 37014, group: 37053, refused: 37055 };
/** Stands for the group of the servers played last. */
const RECENT = 0;
/** Of the cards with their gap, and of what lies below them. */
const [ROW, COLUMNS, RIM] = [86, 2, 60];
const LOWEST = 560;

/** The servers in groups, to choose one. */
export class login_sever_pop extends view_base {
  /** Servers in a group. */
  groupLength = 20;

  /** The server that is chosen now; folds out the ones played last. */
  latelySever!: Node;
  latelytxtSer!: Label;
  arrowsSpr!: Node;
  letely_node!: Node;
  letelySV!: Node;
  /** Copied for each server played last. */
  btnLatelySer!: Node;

  svRange!: Node;
  ndSeverScroll!: Scroll;
  ndSevers!: Node;
  /** Says that the list is empty. */
  ndNone!: Node;
  pfbGroup!: Prefab<login_severs_unit>;
  pfbSever!: Prefab<login_sever_unit>;
  /** The window and the lists in it, which are higher with the chosen server above them. */
  ndWindow!: Node;
  listsWidget!: Align;

  private readonly groups: ServerEntry[][] = [];
  /** The servers shown, in their order. */
  private shown: readonly ServerEntry[] = [];
  private group = 1;
  private tab: login_severs_unit | undefined;

  override initWidget(): void {
    const { LoginMgr, SdkMgr } = kivra;
    SdkMgr.reportSeverPage();
    this.latelytxtSer.string = LoginMgr.selectServer?.name ?? '';
    if (LoginMgr.isNewServer) this.hideChosen();
    this.fold(true);
    this.makeRecent();
    const servers = LoginMgr.serverInfo?.serverlist ?? [];
    for (let first = 0; first < servers.length; first += this.groupLength)
      this.groups.push(servers.slice(first, first + this.groupLength));
    this.makeTabs();
    this.fitWindow();
  }

  /** As high as the largest group asks for. */
  private fitWindow(): void {
    const most = Math.max(...this.groups.map(({ length }) => length), kivra.LoginMgr.getOldServerList().length);
    const lists = ROW * Math.max(Math.ceil(most / COLUMNS), this.groups.length + 1);
    const height = (this.listsWidget.top ?? 0) + lists + RIM;
    this.ndWindow.height = Math.min(this.ndWindow.height, Math.max(LOWEST, height));
  }

  private hideChosen(): void {
    const { height } = this.latelySever;
    this.latelySever.active = false;
    this.ndWindow.height -= height;
    this.listsWidget.top = (this.listsWidget.top ?? 0) - height;
  }

  // ---- groups

  private makeTabs(): void {
    const { LoginMgr } = kivra;
    const hasRecent = LoginMgr.getOldServerList().length > 0;
    const chosen = this.groups.findIndex(group => group.some(({ id }) => id === LoginMgr.selectServer?.id));
    this.addTab(getErrTxt(TEXT.recent), RECENT, hasRecent);
    this.groups.forEach((_, i) => {
      const range = [i * this.groupLength + 1, (i + 1) * this.groupLength];
      this.addTab(formatString(getErrTxt(TEXT.group), range), i + 1, !hasRecent && i === Math.max(0, chosen));
    });
  }

  private addTab(name = '', tag: number, isSelect: boolean): void {
    const node = this.pfbGroup.instantiate();
    this.svRange.addChild(node);
    const clickFunc = (tab: login_severs_unit) => this.selectGroup(tab, tag);
    node.getComponent(login_severs_unit)?.initData(tag, { name, tag, isSelect, clickFunc });
  }

  private selectGroup(tab: login_severs_unit, group: number): void {
    if (group === this.group && this.tab) return;
    this.tab?.setChosen(false);
    this.tab = tab;
    this.group = group;
    this.shown = group === RECENT ? kivra.LoginMgr.getOldServerList() : this.groups[group - 1].toSorted(byId);
    this.showServers();
  }

  private showServers(): void {
    this.ndSevers.destroyAllChildren();
    const clickFunc = (place: number) => this.didClickSeverBtn(place);
    this.shown.forEach((server, serverID) => {
      const node = this.pfbSever.instantiate();
      node.getComponent(login_sever_unit)?.initData(serverID, { ...server, serverID, clickFunc });
      this.ndSevers.addChild(node);
    });
    this.ndNone.active = !this.shown.length;
    this.ndSeverScroll.scrollToTop();
  }

  // ---- the choice

  didClickSeverBtn(place: number): void {
    const server = this.shown[place];
    const { LoginMgr, ViewMgr } = kivra;
    if (this.group === RECENT || mayPick(server)) LoginMgr.setSelectServer(server);
    else ViewMgr.showTips(getErrTxt(TEXT.refused) ?? '');
    this.close();
  }

  // ---- the servers played last, folded out from the chosen one

  private makeRecent(): void {
    for (const { id, name } of kivra.LoginMgr.getOldServerList()) {
      const button = cloneNode(this.btnLatelySer);
      button._tag = id;
      button.active = true;
      button.getComponentsInChildren(Label)[0].string = name;
      button.on('click', this.didClickLatelySerBtn, this);
      this.letelySV.addChild(button);
    }
    this.btnLatelySer.active = false;
  }

  didClickUnfoldBtn(): void {
    this.fold(this.letely_node.active);
  }

  private fold(isFolded: boolean): void {
    this.arrowsSpr.scaleY = isFolded ? -1 : 1;
    this.letely_node.active = !isFolded;
  }

  didClickLatelySerBtn({ node }: Button): void {
    const { LoginMgr } = kivra;
    const server = LoginMgr.getOldServerList().find(({ id }) => id === node._tag);
    if (!server) return;
    LoginMgr.setSelectServer(server);
    this.close();
  }
}

const byId = (a: ServerEntry, b: ServerEntry) => b.id - a.id;

/** Players start on the newest server only, and return to those where they have a role. */
function mayPick({ id, servid }: ServerEntry): boolean {
  const { serverInfo, _enterList, _isWhite } = kivra.LoginMgr;
  const newest = Math.max(...(serverInfo?.serverlist ?? []).map(server => server.servid));
  return (
    servid === newest || _enterList.includes(id) || _isWhite === 1 || !!globalThis.NotLimitEnter || TestVer === '1'
  );
}

register(login_sever_pop);
