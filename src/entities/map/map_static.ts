import { SETTING } from '../../../content/names';
import { Node, Sprite } from '../../engine';
import { setting } from '../../tables/setting';
import { map_entity } from './map_entity';

/** Width of each picture of a drawn map. */
const PICTURE = 720;

/** A map as scenes show it: one of tiles, or a drawn one, on which nobody can choose a way. */
export class map_static extends map_entity {
  loadMap(name: string, drawn: () => void): void {
    this.setMap(name, drawn);
  }

  /** Several pictures stand side by side. They may still be on their way when it calls back. */
  loadSpMap(paths: readonly string[], placed: () => void): void {
    const [x, y] = setting(SETTING.mapMiddle, '0|0').split('|').map(Number);
    this.node.setAnchor(0, 0);
    this.node.setPosition(-x, -y);
    const row = new Node('spMap');
    this.node.addChild(row);
    const pictures = paths.map((path, place) => {
      const node = new Node();
      node.setAnchor(0, 0);
      node.x = place * PICTURE;
      row.addChild(node);
      return { path, sprite: node.addComponent(Sprite), distance: Math.abs(node.x + PICTURE / 2 - x) };
    });
    // the player looks at the middle
    pictures.sort((one, other) => one.distance - other.distance);
    for (const { path, sprite } of pictures) this.autoSetSprite(sprite, path);
    placed();
  }
}
