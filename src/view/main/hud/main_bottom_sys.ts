import { BUTTON, VIEW } from '../../../../content/names';
import type { RichTextEvents } from '../../../core/texts/rich_text_events';
import {
  cutMarkup,
  delay,
  easeInOut,
  fadeIn,
  fadeOut,
  forever,
  hide,
  type Label,
  moveBy,
  type Node,
  plainText,
  type RichText,
  register,
  repeat,
  scaleTo,
  sequence,
} from '../../../engine';
import { BotUI, DungeonUI, type ViewId } from '../../../global/views';
import { broadstStringHandler } from '../../../helpers/texts/broadcasts';
import { setTxtOutLine, speaker } from '../../../helpers/texts/markup';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { nativeBridge } from '../../../lib/host';
import { Tab } from '../../../newReducers/social/chat/tabs';
import { view_base } from '../../view_base';
import { isHudCovered } from './hud_cover';

const CITY = 'city_scene_sys';
const HEROES = 'card_main_sys';
const BAG = 'common_bag_sys';
const LEGION = 'common_uibase_sys';
const DUNGEONS = 'copy_list_sys';
const WELFARE = 'welfare_base_sys';
const REPLAY = 'battle_scene_sys';
const CITY_Z = 1;

/** Room for a chat line. */
const CHAT_WIDTH = 626;
/** Of a small button, alone and beside the number of the customer service. */
export const LITTLE_WIDTH = 120;
const LITTLE_WIDTH_BESIDE_QQ = 100;

const HERO_REST = 0.3;
const BEAT = { rise: 0.35, sink: 0.5, rest: 1.1, scale: 1.14 };
const NOD = { seconds: 0.3, way: 18, times: 5 };
const SOFT = easeInOut(2);

/** The lower end of the main screen: the way to the stage, the city and the big features, and the latest chat line. */
export class main_bottom_sys extends view_base {
  ndBattle!: Node;
  ndCity!: Node;
  ndCard!: Node;
  ndBag!: Node;
  ndLegion!: Node;
  ndCopy!: Node;
  ndWelfare!: Node;
  ndRank!: Node;
  /** Lures the player back to the battle while another tab is chosen. */
  ndAnim!: Node;
  /** The chat line with the small buttons below it. */
  ndChat!: Node;
  rtChat!: RichText;
  ndBotLitBtn!: Node;
  ndQQ!: Node;
  txtQQNumber!: Label;
  ndArrow!: Node;

  private _select: Node | undefined;
  private isHeroResting = false;

  override initWidget(): void {
    this.followState(() => this.showChatLine(), 'MsgWorldChatUpdate', 'MsgLoginWorldChat');
    this.addStateLister(() => this.viewsChanged(), 'openChat');
    this.addStateLister(() => this.didClickCard(), 'OpenCardView');
    this.showChatLine();
    this.viewsChanged();
    this.showQQ();
    this.requestQQ();
    const { rise, sink, rest, scale } = BEAT;
    const beat = [scaleTo(rise, scale, scale, SOFT), scaleTo(sink, 1, 1, SOFT), delay(rest)];
    this.ndAnim.runAction(forever(sequence(...beat)));
  }

  /** The node that stands for a function on this bar. */
  getBtnById(id: number): Node | undefined {
    const nodes: Record<number, Node> = {
      [BUTTON.heroes]: this.ndCard,
      [BUTTON.dungeons]: this.ndCopy,
      [BUTTON.legion]: this.ndLegion,
      [BUTTON.ranks]: this.ndRank,
      [BUTTON.city]: this.ndCity,
    };
    return nodes[id];
  }

  /** Points at the battle for a moment. */
  showTipsArrow(): void {
    const { ndArrow } = this;
    const { seconds, way, times } = NOD;
    ndArrow.stopAllActions();
    ndArrow.active = true;
    ndArrow.opacity = 0;
    ndArrow.y = 0;
    const nod = sequence(moveBy(seconds, 0, -way, SOFT), moveBy(seconds, 0, way, SOFT));
    ndArrow.runAction(sequence(fadeIn(0.2), repeat(nod, times), fadeOut(0.2), hide()));
  }

  // ---- tabs

  didClickBattle(): void {
    this.closeTabs();
    this.showLight();
  }

  didClickMainCity(): void {
    const { ViewMgr, NewStore } = kivra;
    globalThis.HaveGetBuildRwd = true;
    NewStore.triggerDesignListener('ClickMainCenterCity');
    // a replay lies over it: it has to come anew to be seen
    if (ViewMgr._getSceneTopUI()?.name === REPLAY) ViewMgr.closeUI(CITY);
    this.openTab(CITY, () => ViewMgr.showUI(CITY, null, CITY_Z));
  }

  didClickCard(): void {
    if (this.isHeroResting) return;
    this.isHeroResting = true;
    this.scheduleOnce(() => {
      this.isHeroResting = false;
    }, HERO_REST);
    this.openTab(HEROES, () => openView(VIEW.heroes));
  }

  didClickBag(): void {
    this.openTab(BAG, () => openView(VIEW.bag));
  }

  didClickWelfare(): void {
    this.openTab(WELFARE, () => openView(VIEW.welfare));
  }

  didClickLegion(): void {
    this.openFunction(BUTTON.legion, LEGION, VIEW.legion);
  }

  didClickCopy(): void {
    this.openFunction(BUTTON.dungeons, DUNGEONS, VIEW.dungeons);
  }

  /** A closed one is asked for as well: the player hears why it does not open. */
  private openFunction(btnId: number, name: string, viewId: ViewId): void {
    if (isBtnOpen(btnId)) this.openTab(name, () => openView(viewId));
    else openView(viewId);
  }

  /** The new view opens before the old one closes: what hides behind either does not flash up in between. */
  private openTab(name: string, open: () => void): void {
    open();
    this.closeTabs(name);
    this.showLight();
  }

  private closeTabs(except?: string): void {
    for (const name of BotUI) if (name !== except) kivra.ViewMgr.closeUI(name);
  }

  /** Marks the tab of the view that lies over the stage, whoever opened it. */
  private showLight(): void {
    const tabs: Record<string, Node> = {
      [CITY]: this.ndCity,
      [HEROES]: this.ndCard,
      [BAG]: this.ndBag,
      [LEGION]: this.ndLegion,
      ...Object.fromEntries(DungeonUI.map(name => [name, this.ndCopy])),
      [WELFARE]: this.ndWelfare,
    };
    const open = BotUI.findLast(name => kivra.ViewMgr.isUIShow(name));
    const tab = open ? tabs[open] : this.ndBattle;
    if (tab === this._select) return;
    light(this._select, false);
    light(tab, true);
    this._select = tab;
  }

  private viewsChanged(): void {
    this.showLight();
    this.ndChat.active = !isHudCovered();
  }

  // ---- small buttons

  didClickRank(): void {
    openView(VIEW.ranks);
  }

  didClickEmail(): void {
    openView(VIEW.mail);
  }

  didClickChat(): void {
    openView(VIEW.chat);
  }

  didClickBook(): void {
    openView(VIEW.handbook);
  }

  didClickSet(): void {
    openView(VIEW.settings);
  }

  didClickStrategy(): void {
    openView(VIEW.strategy);
  }

  // ---- chat

  private showChatLine(): void {
    const msg = kivra.DataMgr.getDataInst('Chat').getChatData(Tab.WORLD).at(-1)?.msg;
    if (!msg) return;

    const { name = '', lv = 0, roleId, key } = msg;
    const text = broadstStringHandler(msg, this.rtChat, true);
    const events = this.rtChat.node.getComponent('RichTextEvents') as RichTextEvents;
    events.setTxtRoleId(roleId);
    events.setTxtSpeId(key);
    this.fitChatLine(setTxtOutLine(speaker(name, lv) + text));
  }

  private fitChatLine(markup: string): void {
    const { rtChat } = this;
    rtChat.string = markup;
    let count = plainText(markup).length;
    while (rtChat.node.width > CHAT_WIDTH) {
      count = Math.floor((count * CHAT_WIDTH) / rtChat.node.width) - 1;
      rtChat.string = `${cutMarkup(markup, count)}…`;
    }
  }

  // ---- customer service

  private requestQQ(): void {
    const { LoginMgr, SdkMgr } = kivra;
    if (!nativeBridge()) {
      LoginMgr.requestQQ(({ data }) => this.showQQ(data));
      return;
    }
    globalThis.callNativeQQ = data => {
      globalThis.callNativeQQ = undefined;
      this.showQQ(data);
    };
    SdkMgr.callNativeMethod('asynServerQQ', 'callNativeQQ');
  }

  private showQQ(number?: string): void {
    if (!this.isValid) return;
    this.txtQQNumber.string = number ?? '';
    this.ndQQ.active = !!number;
    for (const button of this.ndBotLitBtn.children) {
      if (button !== this.ndQQ) button.width = number ? LITTLE_WIDTH_BESIDE_QQ : LITTLE_WIDTH;
    }
  }
}

function light(tab: Node | undefined, on: boolean): void {
  for (const [name, active] of Object.entries({ ndLight: on, ndNomal: !on })) {
    const look = tab?.find(name, 1);
    if (look) look.active = active;
  }
}

const openView = (viewId: ViewId) => openDesignatedUI(viewId);

register(main_bottom_sys);
