import { type Label, type Node, type Prefab, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { tab_bar } from '../../../kit/tab_bar';
import { chooseOf } from '../gear/choose_piece';
import type { Piece } from '../gear/piece_after';
import { piece_view } from '../gear/piece_view';
import { gearKinds } from '../team/gear_kinds';
import { isFull, type Kind, kinds, type Track, tracks } from './kinds';
import type { ndsublimation } from './ndsublimation';
import type { overview_board } from './overview_board';
import type { steed_scene } from './steed_scene';
import type { steps_board } from './steps_board';

interface MountData {
  item: Piece;
  /** 0 a mount, 1 a divine weapon. */
  chooseNum?: number;
}

const TABS = ['overview', 'rank', 'refine', 'star', 'sublime'] as const;
type Tab = (typeof TABS)[number];
/** Those that a red point can call to. */
export const CALLING = ['rank', 'refine', 'star', 'sublime'] as const;

/** The mount or the divine weapon of a hero, and all ways to raise it. */
export class card_horse_sys extends piece_view {
  lbTitle!: Label;
  /** Tells the rules of sublimation. */
  ndRule!: Node;
  scene!: steed_scene;
  tabs!: tab_bar;
  /** In the order of `CALLING`. */
  ndLights!: Node[];
  overview!: overview_board;
  ndOverview!: Node;
  steps!: steps_board;
  ndSteps!: Node;
  /** Where sublimation stands while its tab is open. */
  ndPanel!: Node;
  pfSublimation!: Prefab<ndsublimation>;
  /** All that is gone while the hero has none. */
  ndRaising!: Node;
  ndDetail!: Node;
  ndNothing!: Node;
  lbNothing!: Label;
  ndWorn!: Node;
  lbTrain!: Label;
  ndRaise!: Node;
  lbRaise!: Label;
  ndRaiseLight!: Node;

  private kind: Kind = kinds[0];
  private panel: ndsublimation | undefined;

  override initData({ item, chooseNum = 0 }: MountData): void {
    this.kind = kinds[chooseNum];
    this.piece = item;
    const { title, train, empty } = this.kind.texts;
    this.lbTitle.string = i18n(title);
    this.lbTrain.string = i18n(train);
    this.lbNothing.string = i18n(empty);
    this.tabs.choose(0);
  }

  override initWidget(): void {
    this.followPieces(this.kind.event);
    this.followBag(() => this.showLights());
  }

  // ---- what is shown

  private get isWorn(): boolean {
    return this.piece.uid !== undefined;
  }

  private get tab(): Tab {
    return TABS[this.tabs.index];
  }

  /** The place stays: what is put on next is shown there. */
  protected override leave(): void {
    const { cardPos, equipIndex, id } = this.piece;
    this.piece = { id, cardPos, equipIndex };
    this.show();
  }

  override show(): void {
    const { kind, piece, isWorn } = this;
    this.scene.show(kind, isWorn ? piece : undefined);
    this.ndRaising.active = this.ndDetail.active = isWorn;
    this.ndNothing.active = !isWorn;
    if (isWorn) this.showTab();
    else this.ndRule.active = false;
  }

  private showTab(): void {
    const { kind, piece, tab } = this;
    const track = tab in tracks ? (tab as Track) : undefined;
    this.ndOverview.active = this.ndWorn.active = tab === 'overview';
    this.ndSteps.active = !!track;
    this.ndRaise.active = !!track && !isFull(kind, track, piece);
    this.ndRule.active = tab === 'sublime';
    if (tab === 'sublime') this.openPanel().setData(piece, kind);
    else this.closePanel();
    if (tab === 'overview') this.overview.show(kind, piece);
    if (track) {
      this.steps.show(kind, track, piece);
      this.lbRaise.string = tracks[track].text;
    }
    this.showLights();
  }

  private openPanel(): ndsublimation {
    if (!this.panel) {
      const node = this.pfSublimation.instantiate();
      this.ndPanel.addChild(node);
      this.panel = node.getComponent(this.pfSublimation.script) as ndsublimation;
    }
    return this.panel;
  }

  private closePanel(): void {
    this.panel?.node.destroy();
    this.panel = undefined;
  }

  private showLights(): void {
    const { kind, piece, isWorn, tab } = this;
    const calls = CALLING.map(track => isWorn && kind.lights[track](piece));
    for (const [place, light] of this.ndLights.entries()) light.active = calls[place];
    this.ndRaiseLight.active = calls[CALLING.indexOf(tab as Track)] ?? false;
  }

  // ---- buttons

  didClickRaise(): void {
    const { tab, kind, piece } = this;
    if (tab in tracks && this.steps.canPay()) kind.raise[tab as Track](piece.uid);
  }

  didClickTrain(): void {
    kivra.ViewMgr.showUI('card_autohorse_pop', null, 0, { item: this.piece, type: kinds.indexOf(this.kind) });
  }

  didClickDetail(): void {
    kivra.ViewMgr.showUI('card_horseInfo_sys', null, 0, { item: this.piece, type: kinds.indexOf(this.kind) });
  }

  didClickChange(): void {
    const { type, texts } = this.kind;
    const { cardPos = 0, equipIndex: equipPos = 1 } = this.piece;
    const spare = kivra.DataMgr.getDataInst('Bag').getItemList(gearKinds[type].bag);
    chooseOf({ ...gearKinds[type], none: texts.noSpare }, spare, { cardPos, equipPos }, this.piece);
  }

  didClickTakeOff(): void {
    const { uid = 0, equipIndex: equipPos = 1 } = this.piece;
    gearKinds[this.kind.type].wear({ uid, cardPos: 0, equipPos });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(this.kind.texts.rules);
  }
}

register(card_horse_sys);
