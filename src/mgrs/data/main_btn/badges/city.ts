/*
 * Works out the badges of the city, the patrols and the paintings from what the store holds at the
 * moment of the call. The functions return a flag or a count, and a count of 0 or undefined means
 * no badge. The eight collection points share one helper and are joined with stove and school into
 * the badge of the city as a whole.
 */
import { BUTTON, COUNTER } from '../../../../../content/names';
import { getBuildDataById } from '../../../../helpers/data';
import { getOneTypeCount } from '../../../../helpers/things/counts';
import { getCountDownByTimeStamp, getServTime } from '../../../../helpers/time';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { Config } from '../../../../tables/config';

const FINISHED = 2;
const PATROLS = 4;

/** A free recruitment, else the recruitment tokens in the bag. */
export function getCityCardPoint(): boolean | number {
  const { drawCD } = kivra.NewStore.getData('DrawCardInfo');
  // Without a drawCD the tokens decide; at countdown 0 they are not even counted.
  if (drawCD !== undefined && getCountDownByTimeStamp(drawCD) === 0) return true;
  const token = Config('draw')?.[1]?.superitem;
  return token ? kivra.DataMgr.getDataInst('Bag').getItemCount(token) : 0;
}

/** What a building has ready to be collected. */
function collected(btnId: number, buildingId: number): false | number | undefined {
  if (!isBtnOpen(btnId)) return false;
  const building = getBuildDataById(buildingId);
  // Two waiting items give 2 and a building without a list gives 0, while a building that is not
  // found gives undefined.
  return building ? (building.itemList?.length ?? 0) : undefined;
}

export const getCollectPoint1 = () => collected(BUTTON.farm, 2);
export const getCollectPoint2 = () => collected(BUTTON.homes, 3);
export const getCollectPoint3 = () => collected(BUTTON.market, 4);
export const getCollectPoint4 = () => collected(BUTTON.forest, 5);
export const getCollectPoint5 = () => collected(BUTTON.mine, 6);
export const getCollectPoint6 = () => collected(BUTTON.pasture, 7);
export const getCollectPoint7 = () => collected(BUTTON.loom, 8);
export const getCollectPoint8 = () => collected(BUTTON.brewery, 9);

const collections = [
  getCollectPoint1,
  getCollectPoint2,
  getCollectPoint3,
  getCollectPoint4,
  getCollectPoint5,
  getCollectPoint6,
  getCollectPoint7,
  getCollectPoint8,
];

/** The stove has finished its work. */
export function getCityCompPoint(): boolean {
  return kivra.NewStore.getData('StoveAllData').compose?.[0] === FINISHED;
}

/** The school has finished its work. */
export function getCityStudyPoint(): boolean {
  return kivra.NewStore.getData('SchoolAllData').compose?.[0] === FINISHED;
}

export function getCityPoint(): boolean {
  // HaveGetBuildRwd silences the eight collections only; stove and school still count.
  const isReady = !HaveGetBuildRwd && collections.some(collection => collection());
  return isReady || getCityCompPoint() || getCityStudyPoint();
}

/** A patrol can be sent out, or has come back. */
export function getWorldPostRedPoint(): boolean {
  const { list = [], dctask = [] } = kivra.NewStore.getData('CruiseTaskInfo');
  // With an empty list, 3 entries in dctask still call for a patrol, while 4 do not.
  if (!list.length && dctask.length < PATROLS) return true;
  const now = getServTime();
  // A patrol whose end equals the present second does not count yet.
  return list.some(({ expired }) => expired < now);
}

export function getCenterPoint(): number | undefined {
  return getOneTypeCount(COUNTER.painting)?.today;
}

/** The own painting is done. */
export function getAllCenterPoint(): boolean {
  const [own] = kivra.NewStore.getData('TongQueTanInfo').tongPaint ?? [];
  return !!own && own.expired < getServTime();
}
