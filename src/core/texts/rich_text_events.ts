import { VIEW } from '../../../content/names';
import { Component, register, type TouchEvent } from '../../engine';
import { tell } from '../../helpers/tell';
import { reqRoleInfo } from '../../helpers/texts/markup';
import { askToJoin } from '../../helpers/ways/legions';
import { goToTheWay, openDesignatedUI } from '../../helpers/ways/navigation';

const ALREADY_RECHARGED = 1011043;
const BATTLE = 'battle_scene_sys';
const CHAT = 'common_email_sys';
const NAMED_ITEM = 102308;

/** What the links of a rich text do. Whoever fills the text says whom and what they mean. */
export class RichTextEvents extends Component {
  static override readonly links = [
    'handler28',
    'handler88',
    'handler10',
    'handler81',
    'handler17',
    'access',
    'handlerTest',
    'ITEM_TIP_102308',
    'UI_OPEN_28',
    'didClickName',
    'clickShare',
    'shareBanquet',
    'didReturnGame',
    'handlerHisTest',
    'enterAliClick',
    'clickCity',
  ];

  _roleId: number | undefined;
  /** Items by their places in the text. */
  _itemData: readonly object[] | undefined;
  /** The banquet that a line invites to. */
  _speId: number | undefined;
  /** The legion that looks for members. */
  _aliId: number | undefined;
  /** A city of the country war. */
  _cityId: number | undefined;

  setTxtRoleId(roleId: number | undefined): void {
    this._roleId = roleId;
  }

  getTxtEvent(items: readonly object[]): void {
    this._itemData = items;
  }

  setTxtSpeId(key: number | undefined): void {
    this._speId = key;
  }

  setAliId(id: number | undefined): void {
    this._aliId = id;
  }

  setCityId(id: number | undefined): void {
    this._cityId = id;
  }

  // ---- ways: rows of `access`

  handler28(): void {
    leadTo(28);
  }

  handler88(): void {
    leadTo(29);
  }

  handler10(): void {
    leadTo(10);
  }

  handler81(): void {
    leadTo(81);
  }

  handler17(): void {
    leadTo(17);
  }

  access(_event: TouchEvent, way: string): void {
    goToTheWay(Number(way));
  }

  UI_OPEN_28(): void {
    const { ViewMgr, NewStore } = kivra;
    if (Math.floor(NewStore.getData('roleInfo').roleData?.isrecharge ?? 0)) {
      tell(ALREADY_RECHARGED);
      return;
    }
    ViewMgr.closeAllUI();
    openDesignatedUI(VIEW.settings);
  }

  // ---- items

  handlerTest(_event: TouchEvent, place: string): void {
    if (this._itemData) showItem(this._itemData[Number(place)]);
  }

  ITEM_TIP_102308(): void {
    showItem({ id: NAMED_ITEM });
  }

  // ---- players

  /** The answer opens the player's details. */
  didClickName(): void {
    if (this._roleId) reqRoleInfo(this._roleId);
  }

  clickShare(): void {
    this.didClickName();
    globalThis.ShareView = true;
  }

  shareBanquet(): void {
    const { ViewMgr } = kivra;
    if (!ViewMgr.isUIShow(BATTLE)) ViewMgr.closeAllUI();
    openDesignatedUI(VIEW.banquet, { uid: this._speId });
  }

  enterAliClick(): void {
    if (this._aliId) askToJoin(this._aliId);
  }

  /** Brings a city into sight, on the map that is open or on a new one. */
  clickCity(): void {
    const { ViewMgr } = kivra;
    const { _cityId: cityId } = this;
    if (!cityId) return;
    ViewMgr.closeUI(CHAT);
    const war = ViewMgr.getUIJsByName('fight_main_sys');
    if (war) war.goTo(cityId);
    else openDesignatedUI(VIEW.countryWar, { cityId });
  }

  /** Shows a battle again. */
  handlerHisTest(_event: TouchEvent, hisId: string): void {
    globalThis.BackBattle = true;
    kivra.Net.request(Proto_MAP.History.MsgCheckHistoryReq, { hisId: Number(hisId) });
  }

  didReturnGame(): void {
    kivra.SdkMgr.switchAccount();
  }
}

function leadTo(way: number): void {
  kivra.ViewMgr.closeAllUI();
  goToTheWay(way);
}

function showItem(itemData?: object): void {
  kivra.ViewMgr.showItemTips({ data: { itemData } });
}

register(RichTextEvents);
