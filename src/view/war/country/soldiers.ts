import { SETTING } from '../../../../content/names';
import { paintingAt } from '../../../helpers/things/figures';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

/** The first soldier of a row of `robotpool`. */
export function soldierOf(troop: number) {
  const [[, robot] = [0, 0]] = Config('robotpool')?.[troop]?.robotid ?? [];
  return Config('robot')?.[robot];
}

/** The painting of soldiers of the player's country. */
export function ownSoldier(): string {
  const images = setting(SETTING.warSoldiers, []);
  const { country = 0 } = kivra.NewStore.getData('fightWorld');
  return paintingAt(Number(images[country - 1] ?? images.at(-1))) ?? '';
}
