import { portrait, sheet } from '../heroes';
import { type Folder, ofHeroes } from './folder';
import { itemIcon } from './item_icon';
import { login, loginLogo } from './login';

const roleSheet = ofHeroes(sheet);

const folders: Record<string, Folder> = {
  card: ofHeroes(hero => portrait(hero, 184, 196)),
  head: ofHeroes(hero => portrait(hero)),
  itemicon: itemIcon,
  login,
  loginLogo,
  // one sheet holds all clips of a figure, whichever is asked for
  role: name => roleSheet(name.split('/')[0]),
};

/** The SVG text of the picture at a path such as art/head/zhaoyun, if there is one. */
export function recipe(path: string): string | undefined {
  const [root, folder, ...name] = path.split('/');
  return root === 'art' && Object.hasOwn(folders, folder) ? folders[folder](name.join('/')) : undefined;
}
