/*
 * Shows one of five rankings at a time, with the player's own rank beneath. A tab sets the index,
 * draws what the store already holds and requests the list anew. The answer redraws from the store
 * by that same index, so a late answer for another tab cannot replace the chosen list.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { hegemony_rank_unit } from './hegemony_rank_unit';

/** What each list is called, and what it ranks. */
const LISTS = [
  { name: 1003010, value: 1003049 },
  { name: 1003011, value: 1003050 },
  { name: 1003012, value: 1003051 },
  { name: 1003013, value: 1003052 },
  { name: 1003009, value: 1003053 },
];
const OWN_RANK = 1001388;

/** Who is the best in the hegemony, by several measures. */
export class hegemony_rank_sys extends view_base {
  tabs!: common_button_unit;
  vexaScoll!: ScrollView<hegemony_rank_unit>;
  ndNoRank!: Node;
  txtRank!: Label;
  /** Of the chosen list: they count from 1. */
  private index = 1;

  override initWidget(): void {
    // Read once on opening; a later change of the rank does not reach this label.
    this.txtRank.string = `${i18n(OWN_RANK)}${placeText(kivra.NewStore.getData('WangZheRank').rank)}`;
    this.addStateLister(() => this.showList(), 'MsgGetWZRankListRsp');
    this.tabs.setData({ list: LISTS.map(({ name }) => i18n(name)), click: index => this.choose(index) });
  }

  private choose(index: number): void {
    this.index = index;
    this.vexaScoll.scrollToTop();
    // Without this the former tab's rows would stay until the answer came.
    this.showList();
    kivra.Net.request(Proto_MAP.WangZhe.WangZheRankInfoReq, { index });
  }

  private showList(): void {
    const list = kivra.NewStore.getData('WangZheAllRank')[this.index];
    // The index counts from 1 and LISTS from 0, so tab 5 takes LISTS[4].
    const value = i18n(LISTS[this.index - 1].value);
    // Each row gets the caption of its value along with the entry, since that depends on the
    // chosen list.
    this.vexaScoll.showItem((list ?? []).map(entry => ({ entry, value })));
    // Undefined means not received yet and shows no notice; only a list that came empty does.
    this.ndNoRank.active = !!list && !list.length;
  }
}

register(hegemony_rank_sys);
