import players from '../../tables/common/roleimage.json';
import outfits from '../../tables/heroes/wardrobe.json';
import { cardHead, portrait, standing, unarmed } from '../figures/heroes';
import { sceneNames } from '../scenes';
import { onCard, thing } from '../things';
import { platePicture } from '../things/plates';
import { mapPicture, mapPictures } from '../worlds';
import { adviser } from './adviser';
import { banner } from './banner';
import { buttonIcon } from './button_icon';
import { cityBuilding } from './citybuild';
import { wayMarks } from './citywalk';
import { effectPicture } from './effects';
import { exploits } from './exploits';
import { actbg, chapters, yuezhong } from './festivals';
import { figures, roleImages } from './figures';
import { type Folder, kit, ofHeroes, pictures } from './folder';
import { gifts } from './gifts';
import { halfLengths } from './half_length';
import { horse } from './horse';
import { insight } from './insight';
import { itemIcon } from './item_icon';
import { journey } from './journey';
import { login, loginLogo } from './login';
import { CITY, ground } from './map';
import { rolePicture } from './role';
import { scene } from './scene';
import { skill } from './skill';
import { patrolBuilding, warTown } from './towns';

/** Who shows an outfit. */
const MODEL = 'player-spear-1';
/** Of figures in a row, twice as large as they stand there. */
const SMALL = 0.524;
/** Whoever sits at a table is cut off so far above the feet. */
const LAP = 50;
/** Of who leads new players. */
const SPEAKER = 0.9;
/** Of what stands on a page of its own. */
const LARGE = 400;

const large: Folder = name =>
  thing(name, 'large', LARGE) ??
  itemIcon(name)?.replace(/width="\d+" height="\d+"/, `width="${LARGE}" height="${LARGE}"`);

const folders: Record<string, Folder> = {
  actbg,
  adviser,
  banner,
  bookcard: ofHeroes(hero => standing(hero, SMALL / 2)),
  bookfigure: ofHeroes(hero => standing(hero, SMALL)),
  buttonicon: buttonIcon,
  card: figures,
  cardhead: ofHeroes(cardHead),
  citybuild: cityBuilding,
  citywalk: wayMarks,
  common: pictures({ 'mask-bg': kit('ground') }),
  effect: effectPicture,
  firstrecharge: large,
  flag: name => platePicture(`flag-${name}`),
  guide: ofHeroes(hero => standing(hero, SPEAKER)),
  head: ofHeroes(hero => portrait(hero)),
  guest: ofHeroes(hero => standing({ ...hero, weapon: undefined, off: undefined }, SMALL, -LAP)),
  herotitle: platePicture,
  horse,
  itemicon: itemIcon,
  jiguanshu: name => thing(name, 'large', LARGE) ?? itemIcon(name),
  journey,
  large,
  login,
  loginLogo,
  newcard: halfLengths,
  peacekeeping: patrolBuilding,
  plate: platePicture,
  roleimage: roleImages,
  role: rolePicture,
  scene,
  satorl: insight,
  skill,
  troop: onCard,
  unarmed: ofHeroes(hero => standing(unarmed(hero), SMALL)),
  upright: name => thing(name, 'upright', LARGE),
  war: exploits,
  warbuild: warTown,
  yuezhong,
  wardrobe: name => figures(`${MODEL}-${name}-full`),
};

/** Backgrounds of views and rows, by the names that tables give them. */
const backgrounds = [
  ...['daily', 'arrest', 'ore', 'giant', 'weapon', 'horse'].map(name => `copy-${name}`),
  ...[1, 2, 3, 4, 5, 6].map(dungeon => `daily-${dungeon}`),
];
const background = pictures({
  ...Object.fromEntries(backgrounds.map(name => [name, kit(name)])),
  ...gifts,
  ...chapters,
});

/** Paths of what fills screens and maps, or moves there, and takes longest to draw. */
export const largest = [
  ...CITY.map(part => `map/city/${part}`),
  ...sceneNames.map(name => `art/scene/${name}`),
  ...backgrounds.map(name => `uibg/${name}`),
  ...mapPictures,
  // and those in the outfit that most of them wear
  ...Object.values(players).flatMap(({ model }) => [`art/role/${model}`, `art/role/${model}-${outfits[1].pic}`]),
];

/** The SVG text of the picture at a path such as art/head/zhaoyun, if there is one. */
export function recipe(path: string): string | undefined {
  const [root, folder, ...name] = path.split('/');
  if (root === 'map') return mapPicture(folder, name.join('/')) ?? ground(folder, name.join('/'));
  if (root === 'uibg') return background(folder);
  return root === 'art' && Object.hasOwn(folders, folder) ? folders[folder](name.join('/')) : undefined;
}
