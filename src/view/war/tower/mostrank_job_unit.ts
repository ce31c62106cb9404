/*
 * Adds a job icon to the common tab: the base class sets up the tab first, then `type` picks the
 * frame, so 4 shows `icon-job-4`.
 */
import { frameByName, register, type Sprite } from '../../../engine';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import type { TabData } from '../../common/pages/tab_row';

interface JobTab extends TabData {
  /** 1 to 4. */
  type: number;
}

/** The tower of a job. */
export class mostrank_job_unit extends common_topbtn_unit {
  spJob!: Sprite;

  override initData(index: number, tab: JobTab): void {
    super.initData(index, tab);
    this.spJob.spriteFrame = frameByName(`icon-job-${tab.type}`);
  }
}

register(mostrank_job_unit);
