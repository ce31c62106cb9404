import { Button, frameByName, Node, Sprite } from '../../../engine';
import type { map_static } from '../../../entities/map/map_static';
import { say } from '../../../entities/say';
import { passer_by } from './passer_by';

/** Pictures reach this far below the feet of people, and below the foot of a building. */
const [BELOW_FEET, BELOW_WALL] = [16, 32];
/** Whoever stands nearer is drawn over what is behind, as all that walks and all buildings. */
const FRONT = 10_000;

/** Who is about in the town. */
const PEOPLE: [name: string, x: number, y: number, mirrored?: true][] = [
  ['farmer', 350, 688],
  ['builder', 290, 688],
  ['porter', 370, 442, true],
  ['lady', 470, 442],
  ['child', 442, 438],
  ['merchant', 364, 330, true],
  ['elder', 350, 550],
  ['guard', 1008, 832],
  ['guard', 1152, 832, true],
  ['lady', 1204, 688, true],
  ['child', 1176, 684, true],
  ['elder', 1070, 634],
  ['scholar', 970, 688],
  ['porter', 1082, 516],
  ['farmer', 1190, 246, true],
  ['scholar', 1780, 684],
  ['scholar', 1830, 684, true],
  ['lady', 1790, 438],
  ['child', 1826, 434, true],
  ['merchant', 1806, 330],
  ['elder', 1800, 754, true],
  ['guard', 2494, 680],
  ['guard', 2546, 680, true],
  ['guard', 2470, 450],
  ['guard', 2478, 400],
  ['guard', 2486, 350],
  ['guard', 2516, 450],
  ['guard', 2524, 400],
  ['guard', 2532, 350],
  ['guard', 2562, 450],
  ['guard', 2570, 400],
  ['guard', 2578, 350],
];

/** Who goes along the streets, beside the names of the buildings. */
const PASSERS: [name: string, from: number, to: number, y: number][] = [
  ['merchant', 400, 750, 684],
  ['merchant', 950, 1220, 436],
  ['child', 990, 1170, 252],
  ['porter', 1660, 1760, 684],
  ['porter', 1660, 1950, 436],
  ['farmer', 2130, 2180, 250],
];

/** Buildings without a function: whoever knocks there gets an answer. */
const HOUSES: [name: string, x: number, y: number, answer: string][] = [
  ['granary', 596, 724, '仓廪充实，主公放心！'],
  ['smithy', 1572, 288, '炉火正旺，主公当心烫手！'],
  ['watchtower', 2164, 840, '四野太平，并无敌情！'],
];

/** Fills a town with people, and with houses that the player does not enter. */
export function peopleTown(map: map_static): void {
  for (const [name, x, y, mirrored] of PEOPLE) person(map, name, x, y).scaleX = mirrored ? -1 : 1;
  for (const [name, from, to, y] of PASSERS) person(map, name, from, y).addComponent(passer_by).walk(from, to);
  for (const [name, x, y, answer] of HOUSES) {
    const sprite = stand(map, x, y - BELOW_WALL);
    const { node } = sprite;
    node.anchorY = 0;
    node.addComponent(Button).click = () => say(node, answer, node.height);
    map.autoSetSprite(sprite, `art/citybuild/${name}`);
  }
}

function person(map: map_static, name: string, x: number, y: number): Node {
  const sprite = stand(map, x, y);
  sprite.spriteFrame = frameByName(`city-folk-${name}`);
  sprite.node.anchorY = BELOW_FEET / sprite.node.height;
  return sprite.node;
}

function stand(map: map_static, x: number, y: number): Sprite {
  const node = new Node();
  node.setPosition(x, y);
  map._layerBuildObj.addChild(node, FRONT - y);
  return node.addComponent(Sprite);
}
