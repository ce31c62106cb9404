import type { Descriptor } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { levelText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { canAfford } from '../../../helpers/things/prices';
import { Config } from '../../../tables/config';
import type { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import { type TabRow, tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import { badgeOf, CHANGES } from './badges';
import type { feeding_page } from './feeding_page';
import type { flag_item_unit } from './flag_item_unit';
import type { FlagRecord } from './flag_rows';
import type { flag_skill_unit } from './flag_skill_unit';
import type { FlagTab, flag_tab_unit } from './flag_tab_unit';
import type { level_page } from './level_page';
import type { skill_page } from './skill_page';

/** Types of pages. */
const [LEVEL, SKILL, FEEDING] = [1, 2, 3];
const TEXT = {
  motto: 1002205,
  inactive: 1002209,
  choose: 1002210,
  rules: 1002217,
  rulesTitle: 1001115,
  raised: 1009021,
  failed: 1009022,
};

/** War flags are raised here in three ways. */
export class main_flag_sys extends view_base {
  svFlags!: ScrollView<flag_tab_unit>;
  svPages!: ScrollView<shop_btn_unit>;
  lbMotto!: Label[];
  spFlag!: Sprite;
  lbLevel!: Label;
  /** Who guards the flag, and what it can do in their place. */
  ndGuards!: Node;
  ndSkills!: Node;
  skills!: flag_item_unit[];
  /** Tablets with its skill: beside the flag, and on the skill's own page. */
  tablets!: flag_skill_unit[];
  ndPages!: Node[];
  levelPage!: level_page;
  skillPage!: skill_page;
  feedingPage!: feeding_page;
  topWidth = 0;
  btnWidth = 0;

  private id = 0;
  private page = LEVEL;
  /** Skill that the player is about to give. */
  private itemId: number | undefined;

  override initWidget(): void {
    this.addStateLister(({ id, lv }) => this.tellSkill(id, lv), 'MsgFlagSkillLvUpRsp');
    this.followState(() => this.showPage(), ...CHANGES);
    this.addStateLister(() => {
      this._selectItemId(undefined);
      this.showPage();
    }, 'MsgAddSkillRsp');
    for (const [place, words] of i18n(TEXT.motto).split('，').entries())
      this.lbMotto[place].string = [...words].join('\n');
    this._selectItemId(undefined);
    this.svFlags.showItem(
      tabsIn(SETTING.flagNames).map(({ type, name }, place) => ({
        type,
        name,
        picture: Config('flagshow')?.[type]?.text ?? '',
        btnId: badgeOf(type),
        width: this.topWidth,
        clickNow: !place,
        clickBack: (tab: TabRow) => this.chooseFlag(tab),
      })),
    );
  }

  private get record(): FlagRecord {
    return dataOf(kivra.NewStore.getData('FlagData').list, 'id', this.id);
  }

  // ---- tabs

  private chooseFlag(tab: TabRow): void {
    tab.setSelect(true);
    const { type, picture } = tab.btnData as FlagTab;
    this.id = type;
    this.autoSetSprite(this.spFlag, `art/flag/${picture}`);
    this.svPages.showItem(
      tabsIn(SETTING.flagPages).map(({ type, name }, place) => ({
        name,
        btnId: badgeOf(this.id, type),
        width: this.btnWidth,
        clickNow: !place,
        clickBack: (tab: TabRow) => this.choosePage(tab, type),
      })),
    );
  }

  private choosePage(tab: TabRow, page: number): void {
    if (page !== LEVEL && !this.record) {
      tell(TEXT.inactive);
      return;
    }
    tab.setSelect(true);
    this.page = page;
    this.showPage();
  }

  // ---- pages

  private showPage(): void {
    const { id, page, record } = this;
    for (const [place, node] of this.ndPages.entries()) node.active = place + 1 === page;
    if (page === LEVEL) this.levelPage.show(id, record);
    if (page === SKILL) this.skillPage.show(id, record);
    if (page === FEEDING) this.feedingPage.show(id, record);
    this.spFlag.setState(record ? 0 : 1);
    this.lbLevel.string = levelText((page === FEEDING ? record?.strengLv : record?.flagLv) ?? 0);
    this.ndGuards.active = page !== SKILL;
    this.ndSkills.active = page === SKILL;
    for (const [place, cell] of this.skills.entries())
      cell.setData({ itemId: record?.skill?.find(({ pos }) => pos === place + 1)?.itemId });
    for (const tablet of this.tablets) tablet.setData({ id, record, isTun: page === FEEDING });
    this.tablets[0].node.active = page !== SKILL;
  }

  /** The item whose skill the flag is to get. */
  _selectItemId(itemId: number | undefined): void {
    this.itemId = itemId;
    this.skillPage.showItem(itemId, () => kivra.ViewMgr.showUI('flag_up_sys', null, 0, { selectItem: itemId }));
  }

  /** Before the page shows it: raising a skill may fail. */
  private tellSkill(id: number, level: number): void {
    if (id === this.id) tell(level > this.skillPage.level ? TEXT.raised : TEXT.failed);
  }

  // ---- buttons

  private pay({ costs }: Pick<level_page, 'costs'>, request: Descriptor<{ id: number }>): void {
    if (canAfford(costs)) kivra.Net.request(request, { id: this.id });
  }

  didClickActBtn(): void {
    this.pay(this.levelPage, Proto_MAP.Flag.MsgFlagActiveReq);
  }

  didClickUpLv(): void {
    this.pay(this.levelPage, Proto_MAP.Flag.MsgFlagLvUpReq);
  }

  didClickUpSkill(): void {
    this.pay(this.skillPage, Proto_MAP.Flag.MsgFlagSkillLvUpReq);
  }

  didClickTun(): void {
    this.pay(this.feedingPage, Proto_MAP.Flag.MsgFlagUpdateExpReq);
  }

  didClickAddMagic(): void {
    const { id, itemId } = this;
    if (itemId) kivra.Net.request(Proto_MAP.Flag.MsgAddSkillReq, { id, itemId });
    else tell(TEXT.choose);
  }

  didClickDetail(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }
}

register(main_flag_sys);
