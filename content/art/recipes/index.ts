import { portrait, sheet } from '../heroes';
import { buttonIcon } from './button_icon';
import { cityBuilding } from './citybuild';
import { figures } from './figures';
import { type Folder, kit, ofHeroes, pictures } from './folder';
import { itemIcon } from './item_icon';
import { journey } from './journey';
import { login, loginLogo } from './login';
import { battlefield } from './map';

const roleSheet = ofHeroes(sheet);

const folders: Record<string, Folder> = {
  buttonicon: buttonIcon,
  card: figures,
  citybuild: cityBuilding,
  common: pictures({ 'mask-bg': kit('ground') }),
  head: ofHeroes(hero => portrait(hero)),
  itemicon: itemIcon,
  journey,
  login,
  loginLogo,
  roleimage: figures,
  // one sheet holds all clips of a figure, whichever is asked for
  role: name => roleSheet(name.split('/')[0]),
};

/** The SVG text of the picture at a path such as art/head/zhaoyun, if there is one. */
export function recipe(path: string): string | undefined {
  const [root, folder, ...name] = path.split('/');
  if (root === 'map') return battlefield(folder, name.join('/'));
  return root === 'art' && Object.hasOwn(folders, folder) ? folders[folder](name.join('/')) : undefined;
}
