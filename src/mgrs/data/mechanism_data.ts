import type { Gear } from '../../../content/made/messages';
import { BUTTON, SETTING } from '../../../content/names';
import { dataOf } from '../../helpers/data';
import { tell } from '../../helpers/tell';
import { hasAll } from '../../helpers/things/prices';
import { getItemDataAtStr } from '../../helpers/things/rewards';
import { isBtnOpen } from '../../helpers/ways/gates';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';
import { setting } from '../../tables/setting';
import { DataClass } from './data_class';

const NO_FEED = 1002350;
/** War machines have the ids after it. A badge for one thing to do with a machine has ten times its id, and a digit. */
const BEFORE_FIRST = 70_000;

interface Feed {
  id: number;
  exp: number;
}

const machineOf = (key: number) => (key > 10 * BEFORE_FIRST ? Math.floor(key / 10) : key);
const bag = () => kivra.DataMgr.getDataInst('Bag');

/** The war machines: which there are, and what can be done with them. Each is asked for by its id or a badge's key. */
export class mechanism_data extends DataClass {
  private readonly icons = new Map(
    Object.entries(Config('jiguanshu') ?? {}).map(([id, { icon }]) => [Number(id), icon]),
  );
  private readonly feeds = readFeeds();
  private readonly linkTypes = [...new Set(Object.values(Config('jiguanshulink') ?? {}).map(({ type }) => type))];

  // ---- badges

  getMechanismPoint(): boolean {
    return isBtnOpen(BUTTON.machines) && [...this.icons.keys()].some(id => this.getMechaPointById(id));
  }

  getMechaPointById(id: number): boolean {
    return this.getActPoint(id) || this.getUpLvPoint(id) || this.getUpStarPoint(id) || this.getLinkPoint();
  }

  /** It waits in the bag to be set up. */
  getActPoint(key: number): boolean {
    const id = machineOf(key);
    return !this.getMechaDataById(id) && bag().getItemCount(id) > 0;
  }

  /** There is enough experience for its next level. */
  getUpLvPoint(key: number): boolean {
    const id = machineOf(key);
    const machine = this.getMechaDataById(id);
    const { highexp = -1 } = (machine && rowWith('jiguanshulv', { itemid: id, level: machine.lv })) ?? {};
    if (!machine || highexp < 0) return false;
    const held = this.feeds.reduce((sum, feed) => sum + bag().getItemCount(feed.id) * feed.exp, 0);
    return highexp - machine.exp <= held;
  }

  getUpStarPoint(key: number): boolean {
    const id = machineOf(key);
    const machine = this.getMechaDataById(id);
    const row = machine && rowWith('jiguanshustar', { itemid: id, star: machine.star });
    const [price] = getItemDataAtStr(row?.consume, false);
    return hasAll(price);
  }

  getLinkPoint(): boolean {
    return false;
  }

  // ---- machines

  getMechaDataById(id: number): Gear.Gear | undefined {
    return dataOf(kivra.NewStore.getData('GearData').list, 'id', id);
  }

  getMachaPath(id: number): string {
    return `art/jiguanshu/${this.icons.get(Number(id))}`;
  }

  // ---- experience

  getExpItemList(width?: number) {
    return this.feeds.map(({ id, exp }) => ({ id, count: bag().getItemCount(id), botDes: exp, width }));
  }

  /** Tells the player when there is nothing to feed. */
  expItemNotFull(): boolean {
    if (this.feeds.some(({ id }) => bag().getItemCount(id) > 0)) return false;
    tell(NO_FEED);
    return true;
  }

  // ---- links

  getLinkType(): readonly number[] {
    return this.linkTypes;
  }

  isItemLinkCanAct(ids: readonly number[]): boolean {
    return ids.every(id => this.getMechaDataById(id));
  }

  isItemLinkCanUp(ids: readonly number[], star: number): boolean {
    return ids.every(id => (this.getMechaDataById(id)?.star ?? 0) > star);
  }
}

function readFeeds(): Feed[] {
  return setting(SETTING.machineFeed, []).flatMap(text => {
    const id = Number(text);
    const row = Config('item')?.[id];
    if (!row) console.error('没这个道具', id);
    return row ? { id, exp: row.effectvalue?.[0] ?? 0 } : [];
  });
}
