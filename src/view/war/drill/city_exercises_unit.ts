import type { DrillmopupRow } from '../../../../content/tables/war/trials.rows';
import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';

interface Level extends DrillmopupRow {
  /** Drills that are cleared. */
  nowLevel: number;
  clickFight(): void;
  clickOneFight(id: number): void;
}

const LATER = 1001408;
const PICTURES = 6;
const DIM = 140;

/** A drill of the list: cleared, under way or still to come. */
export class city_exercises_unit extends Component {
  spRow!: Sprite;
  spPicture!: Sprite;
  txtName!: Label;
  rtDetail!: Label;
  ndButton!: Node;
  ndOneButton!: Node;
  rtNoOpen!: Label;
  private level!: Level;

  initData(index: number, level: Level): void {
    this.level = level;
    const ahead = index - level.nowLevel;
    this.spRow.spriteFrame = frameByName(ahead > 0 ? 'row-off' : ahead < 0 ? 'row' : 'row-on');
    this.spPicture.spriteFrame = frameByName(`drill-level-${(index % PICTURES) + 1}`);
    this.spPicture.node.opacity = ahead > 0 ? DIM : OPAQUE;
    this.txtName.string = level.name ?? '';
    this.rtDetail.string = level.des ?? '';
    this.ndOneButton.active = ahead < 0;
    this.ndButton.active = ahead === 0;
    this.rtNoOpen.string = ahead > 0 ? i18n(LATER) : '';
  }

  didClickFight(): void {
    this.level.clickFight();
  }

  didClickOneFight(): void {
    this.level.clickOneFight(this.level.id);
  }
}

register(city_exercises_unit);
