import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Layout, type Node, type Prefab, register, rotateTo } from '../../../engine';
import { main_btn_unit } from './main_btn_unit';

/** Seconds between two looks at the closed buttons. */
const POLL_SECONDS = 1;

/** The open buttons of one place on the main screen, in their order; some fold away. */
export class main_btns_unit extends BaseComponent {
  // ---- settings of the prefab
  posType = 1;
  pfbBtn!: Prefab<main_btn_unit>;
  pnlBtns!: Layout;
  ndFoldBtn: Node | undefined;
  /** The function that opens folding; 0: there is none. */
  numFoldBtnId = 0;
  numFoldTime = 0.2;
  numFoldRotate = -90;
  numUnfoldRotate = 0;

  private _btnCfgs: Record<string, ButtonsortRow> = {};
  private _btnIds: number[] = [];
  private _closeBtnIds: number[] = [];
  private _foldBtnIds: number[] = [];
  private readonly _jsBtns = new Map<number, main_btn_unit>();
  /** The buttons that can be folded away are in sight. */
  private _showState = true;
  private isFoldable = false;

  private get model() {
    return kivra.DataMgr.getDataInst('MainBtn');
  }

  override onLoad(): void {
    this._btnCfgs = this.model.getPosBtnCfgs(this.posType);
    const rows = Object.values(this._btnCfgs).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
    this._btnIds = rows.map(({ id }) => id);
    const openIds = this.model.getOpenBtnIds(this._btnIds);
    this._closeBtnIds = this.model.getCloseBtnIds(this._btnIds, openIds);
    this._foldBtnOpen();
    // one a frame
    this.setListFunc(true);
    for (const id of openIds) this.addListFunc(() => this._showBtn(id, true));
    const showNext = () => this._jsBtns.get(BUTTON.nextFunction)?.setPngChange();
    this.followState(showNext, 'MsgRoleAttrUpdate', 'MsgMainPassLvUpdate');
    this.schedule(() => this.showOpened(), POLL_SECONDS);
  }

  getBtnNd(btnId: number | string): Node | undefined {
    return this._jsBtns.get(Number(btnId))?.node;
  }

  private _showBtn(id: number, isOpen: boolean): void {
    const button = this._jsBtns.get(id) ?? this.makeButton(id);
    button.setOpenShow(isOpen);
    button.setUnfoldShow(this._showState || !this._foldBtnIds.includes(id));
  }

  private makeButton(id: number): main_btn_unit {
    const node = this.pfbBtn.instantiate();
    const button = node.getComponent(main_btn_unit) as main_btn_unit;
    this.pnlBtns.node.addChild(node, this._btnIds.indexOf(id));
    this._jsBtns.set(id, button);
    button.setData(this._btnCfgs[id]);
    return button;
  }

  private showOpened(): void {
    const flags = kivra.DataMgr.getDataInst('Active').getActOpenBtnBoolList();
    const closed = this._closeBtnIds;
    for (let place = closed.length - 1; place >= 0; place--) {
      if (!this.model.getBtnOpen(closed[place], flags)) continue;
      const [id] = closed.splice(place, 1);
      this._showBtn(id, true);
    }
  }

  // ---- folding

  /** Decided once: a function that opens later brings the fold button with the next login. */
  private _foldBtnOpen(): void {
    if (!this.ndFoldBtn) return;
    this.isFoldable = !!this.numFoldBtnId && kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(this.numFoldBtnId);
    this.ndFoldBtn.active = this.isFoldable;
    this.ndFoldBtn.on('click', () => this.clickFold(), this);
    if (this.isFoldable) this._foldBtnIds = this.model.getFoldBtnIds(this._btnIds);
  }

  clickFold(): void {
    this._foldBtns(!this._showState);
  }

  private _foldBtns(isUnfolded: boolean): void {
    this._showState = isUnfolded;
    if (!this.isFoldable || !this.ndFoldBtn) return;
    this.ndFoldBtn.stopAllActions();
    this.ndFoldBtn.runAction(rotateTo(this.numFoldTime, isUnfolded ? this.numUnfoldRotate : this.numFoldRotate));
    for (const id of this._foldBtnIds) this._jsBtns.get(id)?.setUnfoldShow(isUnfolded);
  }
}

register(main_btns_unit);
