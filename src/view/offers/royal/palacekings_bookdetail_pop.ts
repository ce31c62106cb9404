/*
 * Shows one treasure and leads on to raising or using it. The entry is the only state: initData
 * sets it, MsgAtlasDataRsp renews it, and every text, price and request is derived from it. Use
 * splits in two: a treasure with a skillattr asks for consent here, any other goes to the popup
 * where a reward is chosen.
 */
import type { OfficialRank } from '../../../../content/made/messages';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { fromatColor } from '../../../helpers/texts/colors';
import { getBaseAdd } from '../../../helpers/things/items';
import { thingText } from '../../../helpers/things/rewards';
import type { progress_bar } from '../../../kit/progress_bar';
import { ENOUGH } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { canUse, entryOf, LEVELS, levelOf, skillAt, treasures } from './treasures';

/**
 * Ids of texts, which i18n or tell turns into words.
 */
const TEXT = { atMost: 1001076, effect: 1002641, rule: 1002674, sure: 1002676, short: 1002686 };
const NOT_YET = '#7a6040';

/** A royal treasure: what its skill brings at each level, and what it takes to use it. */
export class palacekings_bookdetail_pop extends view_base {
  lbName!: Label;
  spItem!: Sprite;
  lbFrom!: Label;
  lbText!: Label;
  lbEffect!: Label;
  /** Of each level: its number, and what it brings. */
  levels!: Label[];
  skills!: Label[];
  authority!: progress_bar;
  ndButtons!: Node;
  private entry!: OfficialRank.Atlas;

  /**
   * Fills the labels at once, so they must be bound before this is called.
   */
  override initData(entry: OfficialRank.Atlas): void {
    this.entry = entry;
    this.show();
  }

  override initWidget(): void {
    this.addStateLister(() => {
      // The stored entry is looked up anew by type; if there is none, the old one stays, so show()
      // has one in any case.
      this.entry = entryOf(this.entry.type) ?? this.entry;
      this.show();
    }, 'MsgAtlasDataRsp');
  }

  /**
   * A type that the table lacks falls back to the row of the first treasure.
   */
  private get row() {
    return Config('royaltyshow')?.[this.entry.type] ?? treasures()[0][1];
  }

  private show(): void {
    const { lv = 0, status, kingNum = 0 } = this.entry;
    const { pic, title = '', name = '', describe = '', skilldes = '' } = this.row;
    const { authority_max: most = 0 } = levelOf(this.entry);
    this.lbName.string = title;
    this.autoSetSprite(this.spItem, `art/${pic}`);
    this.lbFrom.string = skilldes;
    this.lbText.string = describe;
    this.lbEffect.string = i18n(TEXT.effect, name);
    for (let level = 1; level <= LEVELS; level++) {
      const labels = [this.levels[level - 1], this.skills[level - 1]];
      labels[1].string = skillAt(this.row, level);
      for (const { node } of labels) node.color = fromatColor(lv < level ? NOT_YET : ENOUGH);
    }
    this.authority.setCount(kingNum, most);
    // An unowned treasure can be looked at but neither raised nor used.
    this.ndButtons.active = !!status;
  }

  didClickRaise(): void {
    // At the highest level there is nothing to raise, so a message takes the place of the popup.
    if (this.entry.lv >= LEVELS) tell(TEXT.atMost);
    else kivra.ViewMgr.showUI('palacekings_bookup_pop', null, 0, { item: this.entry, cfg: this.row });
  }

  didClickUse(): void {
    const { entry } = this;
    const { skillattr, getitem = 0 } = levelOf(entry);
    // This comes before canUse, because the popup for choosing makes that check itself on
    // confirming.
    if (!skillattr) {
      kivra.ViewMgr.showUI('palacekings_choose_pop', null, 0, entry);
      return;
    }
    if (!canUse(entry)) {
      tell(TEXT.short);
      return;
    }
    // The amount in the question is worked out from the entry and getitem, so it is the one for
    // the present level.
    const { id, count } = getBaseAdd(entry, getitem);
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.sure, thingText({ id, count }), this.row.name ?? ''),
      // Position 0 means that nothing was chosen; the popup for choosing sends positions from 1.
      sureCallback: () => kivra.Net.request(Proto_MAP.OfficialRank.MsgKSAtlasReq, { id: entry.type, pos: 0 }),
    });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(TEXT.rule, levelOf(this.entry).authority_skill ?? 0, this.row.name ?? ''));
  }
}

register(palacekings_bookdetail_pop);
