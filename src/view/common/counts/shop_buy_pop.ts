import { SETTING } from '../../../../content/names';
import type { ItemRow } from '../../../../content/tables/common/basis.rows';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { attributeTexts } from '../../../helpers/things/attributes';
import { jobName } from '../../../helpers/things/heroes';
import { SHORT } from '../../../kit/text';
import type { item_showcase } from '../../../kit/things/item_showcase';
import type { price_tag } from '../../../kit/things/price_tag';
import type { skill_row } from '../../../kit/things/skill_row';
import type { Attribute, attribute_list } from '../../../kit/values/attribute_list';
import { refusalOf } from '../../../mgrs/data/bag/use_rules';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { NumberPop } from './number_pop';

interface BuyData {
  id: number;
  /** The item paid with, and the price of one. */
  costId: number;
  baseCostNum: number;
  /** How many may still be bought. */
  limitMax: number;
  min: number;
  sureClick(count: number): void;
}

const TEXT = { soldOut: 1002190, tooPoor: 1001104, tooMany: 1002236, none: 1001103, needs: 2200012 };
const MOST = 999;
const RATE_DECIMALS = 2;

/** Chooses how many of something to buy. The opener does the buying. */
export class shop_buy_pop extends NumberPop {
  showcase!: item_showcase;
  ndAttr!: Node;
  attributes!: attribute_list;
  skills!: skill_row[];
  /** What it takes to use the item; else some advice. */
  txtNote!: Label;
  cost!: price_tag;
  private data!: BuyData;

  override initData({ buyData }: { buyData: BuyData }): void {
    this.setData(buyData);
  }

  setData(data: BuyData): void {
    this.data = data;
    const { id, min, limitMax } = data;
    const item: ItemRow = Config('item')?.[id] ?? {};
    const { name = '', describe, type, usecondition } = item;
    this.showcase.setItem(id, describe);
    if (usecondition) {
      this.txtNote.string = i18n(TEXT.needs, usecondition);
      if (refusalOf(item)) this.txtNote.node.color = SHORT;
    }
    const hero = type === 'CARD' ? Config('card')?.[id] : undefined;
    if (hero) this.showcase.lbName.string = `${name}·${jobName(id)}`;
    this.showAttributes(this.attributesOf(type));
    this.showSkills(hero?.skill);
    this.min = min;
    this.max = Math.min(MOST, limitMax);
    this.setCount(min);
  }

  private attributesOf(type = ''): Attribute[] {
    const { id } = this.data;
    const heroes = kivra.DataMgr.getDataInst('Card');
    const gear = { ORNAMENT1: 'specialty', ORNAMENT2: 'jewely' } as const;
    const rows =
      type === 'CARD'
        ? heroes.getAttrByPos(Config('card')?.[id]?.baseattr ?? [], setting(SETTING.heroAttributes, []))
        : heroes.getAttrChangeData(Config(gear[type as keyof typeof gear] ?? 'specialty')?.[id]?.initial ?? []);
    return rows.map(({ attrName, value, isPer }) => attributeTexts([attrName, value, isPer]));
  }

  private showAttributes(list: Attribute[]): void {
    this.ndAttr.active = list.length > 0;
    this.attributes.setAttributes(list);
  }

  private showSkills(skills: readonly number[] = []): void {
    this.skills.forEach((row, place) => {
      row.node.active = place < skills.length;
      if (skills[place]) row.setSkill(skills[place], RATE_DECIMALS);
    });
  }

  // ---- the number

  /** What the player can pay. What is free has no limit. */
  private get affordable(): number {
    const { costId, baseCostNum } = this.data;
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(costId);
    return baseCostNum > 0 ? Math.floor(owned / baseCostNum) : Number.POSITIVE_INFINITY;
  }

  /** The player may type more than there is, and is told so on buying. */
  protected override get highest(): number {
    return MOST;
  }

  protected override showCount(): void {
    const { costId: id, baseCostNum } = this.data;
    this.cost.setPrice({ id, count: baseCostNum * this.count });
  }

  override clickAddOne(): void {
    const { affordable, count, max } = this;
    if (max <= 0) tell(TEXT.soldOut);
    else if (count < max && count >= affordable) {
      this.setCount(affordable);
      tell(TEXT.tooPoor);
    } else super.clickAddOne();
  }

  override clickMax(): void {
    const { affordable, max } = this;
    if (max <= 0) tell(TEXT.soldOut);
    else if (!affordable) tell(TEXT.tooPoor);
    else this.setCount(Math.min(affordable, max));
  }

  clickSure(): void {
    if (!this.hasNumber()) return;
    const { affordable, count, max } = this;
    const refusal = count > affordable ? TEXT.tooPoor : count > max ? TEXT.tooMany : count <= 0 ? TEXT.none : undefined;
    if (refusal) {
      tell(refusal);
      return;
    }
    this.data.sureClick(count);
    this.close();
  }
}

register(shop_buy_pop);
