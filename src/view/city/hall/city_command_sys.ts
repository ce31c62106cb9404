/*
 * Fills the hall's window from the rows of the building: the present title and attributes on one
 * side, those of the next level on the other. The levels are drawn on opening and again when
 * followBuildings reports a change. Figures and caption colours are set only on opening. The
 * buttons do nothing but open the view of their function.
 */
import { BUTTON, SETTING, VIEW } from '../../../../content/names';
import type { MaincityRow } from '../../../../content/tables/city/city.rows';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { setQualityColor } from '../../../helpers/texts/colors';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { setting } from '../../../tables/setting';
import { city_base } from '../buildings/city_base';
import { followBuildings } from '../buildings/follow_buildings';

const HALL = 1;
/** Of the functions beside the levy. */
const BUTTONS = [BUTTON.sages, BUTTON.elite, BUTTON.generals, BUTTON.banquet];

/** The main hall: the lord's title, what it gives, and the ways to what is done here. */
export class city_command_sys extends city_base {
  override _buildId = HALL;
  txtTopTitle!: Label;
  ndNowInfo!: Node;
  ndNextInfo!: Node;
  txtNowName!: Label;
  txtNextName!: Label;
  ndNowAdd!: attribute_list;
  ndNextAdd!: attribute_list;
  ndArrow!: Node;
  ndBotBtn!: Node;
  /**
   * Captions of the ways beside the levy, matched to BUTTONS by index: 0 is the sages, 3 the
   * banquet. A further caption needs a further entry there.
   */
  ndTopName: Label[] = [];
  spTank: Sprite[] = [];
  /**
   * Only defaults; the prefab sets both colours.
   */
  openColor = '#ff0000';
  normalColor = '#ff0000';

  override initWidget(): void {
    followBuildings(this, () => this._initView());
    // An answer to a level-up closes the window instead of redrawing it.
    this.addStateLister(() => this.close(), 'MsgBuildLvUpRsp');
    this._initView();
    this._setTankSp();
    this._setNameColor();
  }

  private _initView(): void {
    const { now, next } = this._readBuilding();
    // Without a row for the present level nothing is touched, and the window keeps what it showed.
    if (now) this._showAttrs(now, next);
  }

  private _showAttrs(now: MaincityRow, next: MaincityRow | undefined): void {
    const { titlename = '', quality } = now;
    this.txtTopTitle.string = titlename;
    setQualityColor(this.txtTopTitle, quality);
    showLevel(now, this.txtNowName, this.ndNowAdd);
    // At the last level there is no next row: the present box moves from x -177 to the middle, and
    // the line below hides the other box, the arrow and the upgrade button.
    if (next) showLevel(next, this.txtNextName, this.ndNextAdd);
    else this.ndNowInfo.x = 0;
    for (const node of [this.ndNextInfo, this.ndArrow, this.ndBotBtn]) node.active = !!next;
  }

  private _setTankSp(): void {
    // Cut to the number of sprites, so each name has one to go to. With fewer names than sprites,
    // the places at the back get no picture from here.
    const names = setting(SETTING.hallHeroes, []).slice(0, this.spTank.length);
    names.forEach((name, place) => {
      this.autoSetSprite(this.spTank[place], `art/bookfigure/${name}`);
    });
  }

  private _setNameColor(): void {
    this.ndTopName.forEach(({ node }, place) => {
      // Looked up once on opening, so a function that opens meanwhile keeps its old colour until
      // the window is opened again.
      node.color = isBtnOpen(BUTTONS[place]) ? this.openColor : this.normalColor;
    });
  }

  didClickLevy(): void {
    openDesignatedUI(VIEW.levy);
  }

  didClickSearch(): void {
    openDesignatedUI(VIEW.sages);
  }

  didClickElite(): void {
    openDesignatedUI(VIEW.elite);
  }

  didClickGeneral(): void {
    openDesignatedUI(VIEW.generals);
  }

  didClickBanquet(): void {
    openDesignatedUI(VIEW.banquet);
  }
}

/**
 * Serves both boxes. A missing title becomes an empty text and missing attributes an empty list,
 * so nothing of a former level stays behind.
 */
function showLevel({ titlename = '', quality, attr = [] }: MaincityRow, name: Label, gains: attribute_list): void {
  name.string = titlename;
  setQualityColor(name, quality);
  gains.setGains(attr);
}

register(city_command_sys);
