import type { WorldBoss } from '../../../content/made/messages';
import { BUTTON, COUNTER } from '../../../content/names';
import { dataOf } from '../../helpers/data';
import { getOneTypeCount } from '../../helpers/things/counts';
import { getCountDownByTimeStamp } from '../../helpers/time';
import { isBtnOpen } from '../../helpers/ways/gates';
import { lastStage } from '../../helpers/ways/stages';
import { rowWith } from '../../tables/row_with';
import { DataClass } from './data_class';

const DAILY_DUNGEONS = [1, 2, 3, 4, 5, 6];
/** Tries in a dungeon that nobody has entered yet. */
const DAILY_TRIES = 2;
const GIANT = 1;

/** Tries left today; false while the function is closed. */
const triesLeft = (button: number, counter: number) => isBtnOpen(button) && getOneTypeCount(counter)?.today;

/** What is left to do in the dungeons. */
export class copy_data extends DataClass {
  /** Something in the hub of the dungeons waits. */
  getTrainbPoint() {
    return isBtnOpen(BUTTON.dungeons) && (this.getDigPoint() || this.getDzBossCount());
  }

  /** An ore has been dug out. */
  getDigPoint(): boolean {
    const { oreList = [] } = kivra.NewStore.getData('DigInfo');
    return oreList.some(({ expired }) => !getCountDownByTimeStamp(expired));
  }

  /** Of the dungeons that are open. */
  getDailyCount(): number | false {
    if (!isBtnOpen(BUTTON.dailyDungeons)) return false;
    const { list } = kivra.NewStore.getData('DailyCopy');
    return DAILY_DUNGEONS.reduce((sum, type) => {
      const { count = DAILY_TRIES, lv = 1 } = dataOf(list, 'type', type) ?? {};
      const { condition = 0 } = rowWith('dailypass', { type, lv }) ?? {};
      return condition > lastStage() ? sum : sum + count;
    }, 0);
  }

  getDigCount() {
    return triesLeft(BUTTON.ore, COUNTER.ore);
  }

  getArrestCount() {
    return triesLeft(BUTTON.arrest, COUNTER.arrest);
  }

  getWeaponCount() {
    return triesLeft(BUTTON.weaponTrial, COUNTER.weaponTrial);
  }

  getEnergyCount() {
    return triesLeft(BUTTON.horses, COUNTER.horses);
  }

  /** Fights left against the giant boss, while it is there. */
  getDzBossCount(): number | false {
    if (!isBtnOpen(BUTTON.giant)) return false;
    const { bossInfo, count = 0 } = kivra.NewStore.getData('dzBossInfo');
    return DZBossOnTime && dataOf(bossInfo, 'type', GIANT)?.hp ? count : 0;
  }

  getWorldBossData(id: number): WorldBoss.MsgUpdateOneBossDataPsp['bossInfo'] | undefined {
    return dataOf(kivra.NewStore.getData('BossInfo').bossInfo, 'id', id);
  }

  getBossTank(): false {
    return false;
  }
}
