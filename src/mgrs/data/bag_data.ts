import type { Bag, Common, Slices } from '../../../content/made/messages';
import { ITEM, SETTING } from '../../../content/names';
import { MoneyTypeName } from '../../global/currency';
import { datasOf } from '../../helpers/data';
import { i18n } from '../../helpers/i18n';
import { tell } from '../../helpers/tell';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { type SpareOptions, spareThings } from './bag/spare_things';
import { refusalOf } from './bag/use_rules';
import { DataClass } from './data_class';

type Owned = Bag.BagHero | Common.Item;

const LISTS = [
  ...(['cardBag', 'mapBag', 'mountBag', 'specialtyBag', 'weaponBag', 'equipBag', 'jewelyBag'] as const),
  ...(['bookBag', 'clothBag', 'arrangeBag', 'soulBag'] as const),
];

const TEXT = { short: 1001001, energy: 1001606, tooFewChips: 1001491, used: 1002662 };
/** Items that bring heroes, who are shown when they come. */
const HERO_PACKS = [ITEM.goodHeroBox, ITEM.greatHeroBox];
/** The answer to a use that gained nothing. */
const NO_GAIN = -1;
const TIP_SECONDS = 0.1;

export class bag_data extends DataClass {
  override created(): void {
    this.addStateLister(reply => this.tellUse(reply), 'MsgUseMapBagItemRsp');
  }

  /** The bag has been loaded anew. Nothing is kept of it here, so there is nothing to renew. */
  initData(): void {}

  // ---- how many

  /** What can be spent: worn and raised pieces are not counted. */
  getItemCount(id: number): number {
    const currency = MoneyTypeName[id];
    if (!currency) return this.getStoreBag().countMgr?.[id] ?? 0;
    const role: object = kivra.NewStore.getData('roleInfo').roleData ?? {};
    return Number((role as Record<string, unknown>)[currency]) || 0;
  }

  /** Raised pieces that nobody wears. */
  getItemLvCount(id: number): number {
    return id in MoneyTypeName ? 0 : (this.getStoreBag().countLvMgr?.[id] ?? 0);
  }

  getItemCountExeLv(id: number): number {
    return this.getItemCount(id) - this.getItemLvCount(id);
  }

  // ---- what

  /** The stored bag itself. */
  getStoreBag(): Slices['bagInfo'] {
    return kivra.NewStore.getData('bagInfo');
  }

  /** The stored records of all lists but advisers and troops. */
  getBagInfo(): Owned[] {
    const bag = this.getStoreBag();
    return LISTS.flatMap<Owned>(name => bag[name] ?? []);
  }

  /** One of the piles of an item, the first unless a place is given. */
  getBagItemAtItemId(id: number, place = 0): Owned | undefined {
    return datasOf(this.getBagInfo(), 'id', id)?.[place];
  }

  getItemType(id: number): string | undefined {
    const row = Config('item')?.[id];
    if (!row) console.error('没有道具配置', id);
    return row?.type;
  }

  /**
   * Copies of what nobody wears of one family: 1 heroes, 2 equipment, 3 ornaments, 4 weapons, 5 silk bags, 6 mounts,
   * 7 war souls, 8 items, 9 trigrams, 10 advisers, 11 troops.
   */
  getItemList(kind: 1, slot?: SpareOptions['slot'], worn?: SpareOptions['worn'], unplaced?: boolean): Bag.BagHero[];
  getItemList(kind: number, slot?: SpareOptions['slot'], worn?: SpareOptions['worn']): Common.Item[];
  getItemList(kind: number, slot?: SpareOptions['slot'], worn?: SpareOptions['worn'], unplaced?: boolean): object[] {
    return spareThings(this.getStoreBag(), kind, { slot, worn, unplaced });
  }

  // ---- using things

  /** Uses an item when the player may; `argument` is the chosen reward, or the hero that gets it. */
  useBagItemById(itemId: number, _unused?: unknown, count = 1, argument: string | number = ''): void {
    const row = Config('item')?.[itemId] ?? {};
    if (row.useenergy && this.isTired()) {
      tell(TEXT.short, i18n(TEXT.energy));
      return;
    }
    const refusal = refusalOf(row);
    if (refusal) {
      tell(refusal, row.usecondition ?? '');
      return;
    }
    if (HERO_PACKS.includes(itemId)) globalThis.NewCard = true;
    this.useBagItem(itemId, String(argument), count);
  }

  private isTired(): boolean {
    const { energy = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    return energy < setting(SETTING.packetEnergy, 0);
  }

  /** Asks the server to use an item of the first pile, or of the one with that uid. */
  useBagItem(itemId: number, argument = '', count = 1, uid?: number): void {
    const pile = this.getBagItemAtItemId(itemId);
    if (!pile) return;
    const entry = { id: Math.floor(uid ?? pile.uid), count, ...(argument && { args: [argument] }) };
    kivra.Net.request(Proto_MAP.Bag.MsgUseMapBagItemReq, { list: [entry] });
  }

  /** Makes one thing of many pieces. */
  useBagComposeById(itemId: number): void {
    const { effecttype, effectvalue: [needed, whole] = [0] } = Config('item')?.[itemId] ?? {};
    if (effecttype === 'CHIP' && needed > this.getItemCount(itemId)) {
      tell(TEXT.tooFewChips);
      return;
    }
    if (Config('item')?.[whole]?.type === 'CARD') globalThis.NewCard = true;
    kivra.Net.request(Proto_MAP.Bag.MsgComposeReq, { itemId });
  }

  private tellUse({ args, list }: Bag.MsgUseMapBagItemRsp): void {
    if (!list) return;
    if (!args) {
      kivra.ViewMgr.showBuyMallSuccTips({ list });
      return;
    }
    if (args.length !== 1 || args[0] !== NO_GAIN) return;
    const confirm = kivra.Game.thisLogin(() => tell(TEXT.used));
    confirm();
    for (let place = 1; place < list.length; place++) kivra.ViewMgr.scheduleOnce(() => confirm(), place * TIP_SECONDS);
  }
}
