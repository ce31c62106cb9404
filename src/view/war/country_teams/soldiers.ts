import { SETTING } from '../../../../content/names';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

/** What soldiers of the player's country look like. */
export function soldierOf(): string {
  const images = setting(SETTING.warSoldiers, []);
  const { country = 0 } = kivra.NewStore.getData('fightWorld');
  return Config('image')?.[images[country - 1] ?? images.at(-1)]?.pic ?? '';
}
