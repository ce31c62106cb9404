import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Component, type Label, register } from '../../../engine';
import { BaseUiData } from '../../../global/views';
import { Config } from '../../../tables/config';
import type { common_newbtn_unit } from '../../common/pages/common_newbtn_unit';
import type { TabRow } from '../../common/pages/tab_row';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';
import type { hero_strip } from './hero_strip';

/** Nobody is picked yet when it is empty. */
export type PickedHero = Partial<Common.Member>;

/** A view that shows one side of the hero who is picked above it. It hears of the next one by `UpDataCardForma`. */
interface HeroPage extends Component {
  /** Called twice: before the page is there, and after. */
  initData(hero: PickedHero): void;
  /** The question mark in the title bar. */
  didClickRule?(): void;
}

interface OpenData {
  /** Names the pages. */
  ComBaseId?: string;
  chooseNum?: number;
  btnId?: number | null;
  /** Of the hero who is picked at first. */
  pos?: number;
}

const TAB_WIDTH = 168;

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Whether there is something to do for a hero, by the name of the page. */
const CALLS: Record<string, (hero: Common.Member) => boolean> = {
  card_formation_sys: ({ pos }) => heroes().getCardFormaRedPoint(pos),
  card_adviser_sys: ({ pos }) => heroes().getCardAdviserRedPoint(pos),
};

/** The team above pages that each show one side of the picked hero. */
export class card_base_sys extends view_base {
  lbTitle!: Label;
  strip!: hero_strip;
  svTabs!: ScrollView<common_newbtn_unit>;
  pages!: PageSwitch;

  private openData: OpenData = {};
  private hero: PickedHero = {};

  override initData(data: OpenData = {}): void {
    this.openData = data;
  }

  override initWidget(): void {
    this.lbTitle.string = Config('buttonsort')?.[this.openData.btnId ?? '']?.name ?? '';
    this.strip.show(this.openData.pos, CALLS[this.openData.ComBaseId ?? '']);
    this.showTabs();
  }

  pick(hero: Common.Member): void {
    this.hero = hero;
    kivra.NewStore.triggerDesignListener('UpDataCardForma', hero);
  }

  private showTabs(): void {
    const { ComBaseId = '', chooseNum = 0 } = this.openData;
    const tabs = (BaseUiData[ComBaseId]?.list ?? []).flatMap(({ panelUI = '', btnId }, addIdx) => {
      const button = Config('buttonsort')?.[btnId ?? ''];
      if (!button) return [];
      const clickBack = (tab: TabRow) => this.choose(tab, panelUI);
      return { name: button.name ?? '', btnId: button.id, width: TAB_WIDTH, clickNow: addIdx === chooseNum, clickBack };
    });
    this.svTabs.showItem(tabs, chooseNum);
  }

  private choose(tab: TabRow, page: string): void {
    tab.setSelect(true);
    this.pages.show(page, this.hero, view => {
      if (view) (view as HeroPage).initData(this.hero);
      else if (!this.pages.page) this.close();
    });
  }

  didClickRule(): void {
    const { page } = this.pages;
    (page?.getComponent(page.name) as HeroPage | null)?.didClickRule?.();
  }
}

register(card_base_sys);
