import { portrait } from '../heroes';
import { effectPicture } from './effects';
import { figures, roleImages } from './figures';
import { type Folder, ofHeroes } from './folder';
import { halfLengths } from './half_length';
import { itemIcon } from './item_icon';
import { journey } from './journey';
import { login, loginLogo } from './login';
import { battlefield } from './map';
import { rolePicture } from './role';
import { skill } from './skill';

const folders: Record<string, Folder> = {
  card: figures,
  effect: effectPicture,
  head: ofHeroes(hero => portrait(hero)),
  itemicon: itemIcon,
  journey,
  login,
  loginLogo,
  newcard: halfLengths,
  roleimage: roleImages,
  role: rolePicture,
  skill,
};

/** The SVG text of the picture at a path such as art/head/zhaoyun, if there is one. */
export function recipe(path: string): string | undefined {
  const [root, folder, ...name] = path.split('/');
  if (root === 'map') return battlefield(folder, name.join('/'));
  return root === 'art' && Object.hasOwn(folders, folder) ? folders[folder](name.join('/')) : undefined;
}
