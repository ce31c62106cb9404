import { SETTING } from '../../../../content/names';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

/** The first soldier of a row of `robotpool`. */
export function soldierOf(troop: number) {
  const [[, robot] = [0, 0]] = Config('robotpool')?.[troop]?.robotid ?? [];
  return Config('robot')?.[robot];
}

/** What soldiers of the player's country look like. */
export function ownSoldier(): string {
  const images = setting(SETTING.warSoldiers, []);
  const { country = 0 } = kivra.NewStore.getData('fightWorld');
  return Config('image')?.[images[country - 1] ?? images.at(-1)]?.pic ?? '';
}
