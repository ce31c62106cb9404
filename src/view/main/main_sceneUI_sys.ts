import { type Label, type Node, register } from '../../engine';
import { i18n } from '../../mgrs/code_base/i18n';
import { openDesignatedUI } from '../../mgrs/code_base/navigation';
import { formatNumToBig } from '../../mgrs/code_base/numbers';
import { getItemDataAtStr } from '../../mgrs/code_base/rewards';
import { Config } from '../../mgrs/config';
import { view_base } from '../view_base';

const LEVEL_TEXT = 1001023;
/** Items that the stage yields. */
const MERIT = 2;
const COIN = 4;
const FORMATION = 1084;
const RECRUITMENT = 5;

/** What stands over the idle stage: the level with its yields, the side buttons, the ways to formation and recruitment. */
export class main_sceneUI_sys extends view_base {
  txtMissionNum!: Label;
  txtMissionName!: Label;
  txtHonorName!: Label;
  txtHonor!: Label;
  txtCoinName!: Label;
  txtCoin!: Label;
  ndBotBtn!: Node;

  override initWidget(): void {
    this.addStateLister(() => this.showLevel(), 'MsgMainPassLvUpdate');
    this.addStateLister(() => this.showLevel(), 'MsgOfficialMultipleRsp');
    this.showLevel();
  }

  /** The level that comes next; after the last one that one. */
  private showLevel(): void {
    const { passLv = 0 } = kivra.NewStore.getData('PassLv');
    const levels = Config('mainpass');
    const level = levels?.[passLv + 1] ? passLv + 1 : passLv;
    this.txtMissionNum.string = i18n(LEVEL_TEXT, level);
    this.txtMissionName.string = levels?.[level]?.name ?? '';
    const [merit, coin] = getItemDataAtStr(levels?.[level]?.hangreward, false);
    const items = Config('item');
    this.txtHonorName.string = `${items?.[MERIT]?.name}:`;
    this.txtHonor.string = shorten(merit?.count);
    this.txtCoinName.string = `${items?.[COIN]?.name}:`;
    this.txtCoin.string = shorten(coin?.count);
  }

  /** The node of a function's button, for whoever points at it. */
  getBtnById(btnId: number): Node | undefined {
    return btnId === FORMATION ? this.ndBotBtn.children[0] : undefined;
  }

  didClickEmbattle(): void {
    kivra.ViewMgr.showUI('main_embattle_sys');
  }

  didClickDrawCard(): void {
    openDesignatedUI(RECRUITMENT);
  }
}

const shorten = (count = 0) => String(formatNumToBig(count, 1));

register(main_sceneUI_sys);
