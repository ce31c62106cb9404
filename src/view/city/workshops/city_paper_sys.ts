/*
 * Gathers the papers of one workshop into sections by quality and hands them to the list. initData
 * keeps the building, and initWidget needs it to find the workshop, so it has to come first. After
 * that the whole list is built again from the current state whenever a paper or material message
 * arrives or the filter is switched. No list data is kept between two drawings.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { check_box } from '../../../kit/controls/check_box';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { city_paper_unit } from './city_paper_unit';
import { isStove, knownPapers, MATERIAL_EVENTS, openCraftShop, timesFor, workshopOf } from './workshops';

/**
 * Sections are made for qualities 1 to 10. A paper with a higher quality in the table would show
 * in none of them.
 */
const HIGHEST_QUALITY = 10;
const SECONDS = 0.2;

/** All papers of a workshop by their qualities: the player picks one to work by. */
export class city_paper_sys extends view_base {
  txtTopName!: Label;
  txtTopDes!: Label;
  txtBotDes!: Label;
  spScene!: Sprite;
  vwPaper!: ScrollView<city_paper_unit>;
  /** Hides what cannot be made now. */
  hidden!: check_box;
  private buildId = 0;

  override initData({ buildId }: { buildId: number }): void {
    this.buildId = buildId;
  }

  override initWidget(): void {
    const { text } = workshopOf(this.buildId);
    this.txtTopName.string = i18n(text.papers);
    // Only the first comma gives way to a line break. Below, the line is broken before the first
    // 可, which itself stays.
    this.txtTopDes.string = i18n(text.aboutPapers).replace('，', '\n');
    this.txtBotDes.string = i18n(text.morePapers).replace('可', '\n可');
    this.autoSetSprite(this.spScene, `art/scene/${isStove(this.buildId) ? 'plans' : 'books'}`);
    // Learning a paper changes the order and the shades, and a change of materials decides what
    // the filter hides, so both kinds of message draw the list anew.
    this.followState(() => this.showPapers(), 'MsgPaperRsp', 'MsgSchoolPaperRsp', ...MATERIAL_EVENTS);
    this.showPapers();
  }

  /** Learned papers stand first. A section stays when all of its papers are hidden. */
  private showPapers(): void {
    const { buildId, hidden } = this;
    const { tables, text } = workshopOf(buildId);
    const known = knownPapers(buildId);
    const papers = Object.values(Config(tables.papers) ?? {}).map(paperCfg => {
      const havePaper = known.includes(paperCfg.id);
      return { paperCfg, havePaper, isHave: timesFor(paperCfg) > 0 };
    });
    // Place 0 stands for quality 1. With the filter on, a learned paper without materials drops
    // out, and so does one with materials that is not learned. isThere is taken from the
    // unfiltered papers, so only a quality with no papers at all loses its section.
    const sections = Array.from({ length: HIGHEST_QUALITY }, (_, place) => {
      const all = papers.filter(({ paperCfg }) => paperCfg.quality === place + 1);
      const shown = all.filter(({ havePaper, isHave }) => !hidden.isOn || (havePaper && isHave));
      const sorted = [...shown.filter(({ havePaper }) => havePaper), ...shown.filter(({ havePaper }) => !havePaper)];
      return { isThere: all.length > 0, title: i18n(text.papersOf, place + 1), papers: sorted };
    });
    this.vwPaper.showItem(sections.filter(({ isThere }) => isThere));
  }

  didClickHide(): void {
    // The list is filled before it scrolls back to its start, as the filter may have changed its
    // length.
    this.showPapers();
    this.vwPaper.scrollToOffset(0, 0, SECONDS);
  }

  didClickBuy(): void {
    openCraftShop();
  }
}

register(city_paper_sys);
