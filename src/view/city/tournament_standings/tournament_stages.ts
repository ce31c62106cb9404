import { Align, type Label, type Node } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { tab_bar } from '../../../kit/tab_bar';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';

/** The last stage: it is fought in groups. */
export const FINAL = 3;
/** Where the lists begin: below the stages, or below the groups. */
export const BELOW = { stages: 148, groups: 230 };

/** What belongs to each stage of the tournament. */
export abstract class tournament_stages extends view_base {
  ndButton!: common_button_unit;
  txtTips!: Label;
  /** Holds the groups. */
  ndButtonBig!: Node;
  groups!: tab_bar;
  ndLists!: Node;
  /** Both count from 1. */
  protected stage = 0;
  protected group = 1;

  /** Shows stage and group as they are chosen now. */
  protected abstract showList(): void;

  protected showStages(tabs: readonly number[], hint: number): void {
    this.txtTips.string = i18n(hint);
    this.ndButton.setData({ list: tabs.map(text => i18n(text)), click: stage => this.showStage(stage) });
  }

  private showStage(stage: number): void {
    const isFinal = stage === FINAL;
    this.stage = stage;
    this.ndButtonBig.active = isFinal;
    const area = this.ndLists.getComponent(Align) as Align;
    area.top = isFinal ? BELOW.groups : BELOW.stages;
    area.arrange();
    this.groups.choose(0);
    this.showList();
  }

  didClickUpderTag(place: number): void {
    this.group = place + 1;
    this.showList();
  }
}
