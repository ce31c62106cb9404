import { BUTTON } from '../../../../content/names';
import { type Label, type Node, type Prefab, register, type Sprite } from '../../../engine';
import { refuse } from '../../../helpers/tell';
import { getBtnOpenTips, isBtnOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { ActivityPageData } from '../activities/common_actlist_base';

interface OpenData {
  /** From where it was opened. */
  btnId?: number;
  /** The page that is shown first, from 0. */
  chooseNum?: number;
}

/** The functions of its pages. */
const PAGES = [BUTTON.cardFlip, BUTTON.superRecharge, BUTTON.heroFall, BUTTON.rebate];

/** The four pages of the revelry, each at its own place; that of a closed one stays empty. Only hosts open it. */
export class act_revelry_sys extends view_base {
  /** Of each tab: itself, all that is seen of it, its icon, what covers it while it is chosen, its name on both faces. */
  tabs!: Node[];
  faces!: Node[];
  icons!: Sprite[];
  covers!: Node[];
  names!: Label[];
  ndPages!: Node;
  pfbPages!: Pick<Prefab, 'instantiate'>[];
  private readonly pages = new Map<number, Node>();
  private index = -1;
  private wanted = 0;
  /** Whether to say why another page is shown. */
  private tellsWhy = false;
  private hasStarted = false;

  override initData(data: OpenData = {}): void {
    this.setData(data);
  }

  setData({ btnId, chooseNum = 0 }: OpenData): void {
    this.tellsWhy = btnId !== BUTTON.revelry;
    this.toPage(chooseNum);
  }

  override initWidget(): void {
    this.hasStarted = true;
    for (const [place, id] of PAGES.entries()) {
      const { name = '', icon } = Config('buttonsort')?.[id] ?? {};
      this.names[2 * place].string = name;
      this.names[2 * place + 1].string = name;
      this.autoSetSprite(this.icons[place], `art/buttonicon/${icon}`);
      this.faces[place].active = isBtnOpen(id);
      this.tabs[place].on('click', () => this.toPage(place), this);
    }
    const first = PAGES.findIndex(id => isBtnOpen(id));
    if (!isBtnOpen(PAGES[this.wanted]) && this.tellsWhy) this.tellWhy(this.wanted);
    this.showPage(isBtnOpen(PAGES[this.wanted]) ? this.wanted : first);
  }

  toPage(index: number): void {
    if (index === this.index) return;
    if (this.hasStarted) this.showPage(index);
    else this.wanted = index;
  }

  private tellWhy(index: number): void {
    const id = PAGES[index];
    const why = getBtnOpenTips(id);
    if (why) refuse(`${Config('buttonsort')?.[id]?.name} ${why}`);
  }

  private showPage(index: number): void {
    if (index < 0) return;
    if (!isBtnOpen(PAGES[index])) {
      this.faces[index].active = false;
      this.tellWhy(index);
      return;
    }
    this.index = index;
    for (const [place, cover] of this.covers.entries()) cover.active = place === index;
    for (const page of this.pages.values()) page.active = false;
    const page = this.pages.get(index) ?? this.addPage(index);
    page.active = true;
  }

  /** Pages stay as they are until the screen closes. */
  private addPage(index: number): Node {
    const page = this.pfbPages[index].instantiate();
    const data: ActivityPageData = { btnId: PAGES[index] };
    (page.getComponent(page.name) as view_base).initData(data);
    this.pages.set(index, page);
    this.ndPages.addChild(page);
    return page;
  }
}

register(act_revelry_sys);
