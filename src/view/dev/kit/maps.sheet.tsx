/*
 * Shows one large map at a time and lets two buttons switch between the patrol's and the war's.
 * Both go through `show`, which replaces the former map, hands the new one to `MapMove` and loads
 * it by name. What belongs on a map is added in the callback given to `loadMap`. The patrol map is
 * there from the start.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { MapMove } from '../../../core/map/map_move';
import { type Node, prefab, register, Sprite, use } from '../../../engine';
import { map_static } from '../../../entities/map/map_static';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { AStar } from '../../../lib/path_finder/a_star';

/** Houses beside the ways of the patrol map, by their feet. */
const HOUSES = [
  ['hall', 1130, 1310],
  ['market', 470, 1280],
  ['temple', 2120, 1440],
  ['arena', 560, 440],
] as const;
/**
 * Where the partners are born and where the camera looks first.
 */
const BIRTHPLACE = { x: 1566, y: 1616 };

/** Large maps, to be dragged; on the patrol's somebody walks to where one taps. */
class maps_sheet extends BaseComponent {
  ndMap!: Node;
  /**
   * Bound by the prefab to the `AStar` beside `MapMove`; only the patrol map gets it.
   */
  finder!: AStar;
  private map: map_static | undefined;

  override onLoad(): void {
    this.didClickPatrol();
  }

  didClickPatrol(): void {
    // The callback uses `map`, which has its value only once `show` has returned, so `loadMap`
    // must not call it at once.
    const map = this.show('patrol', () => {
      map.addLayNd(this.finder);
      for (const [name, x, y] of HOUSES) {
        const house = this.createNodeWithComponent(Sprite);
        // With the anchor at the lower edge, the coordinates in `HOUSES` mean the feet of the
        // house.
        house.node.anchorY = 0;
        house.node.setPosition(x, y);
        map._layerBuildObj.addChild(house.node);
        map.autoSetSprite(house, `art/citybuild/${name}`);
      }
      // Set before the partners are added.
      map.bornPos = BIRTHPLACE;
      map.addPartners();
      map.bindCameraOnPos(BIRTHPLACE);
    });
  }

  didClickWar(): void {
    const map = this.show('war', () => map.bindCameraOnPos({ x: 1600, y: 1340 }));
  }

  private show(name: string, drawn: () => void): map_static {
    // Destroying the former map first leaves just one under `ndMap`; on the first call there is
    // none.
    this.map?.node.destroy();
    const map = this.createNodeWithComponent(map_static);
    this.ndMap.addChild(map.node);
    // `MapMove` learns of the new map before loading begins, so it no longer holds on to the
    // destroyed one.
    this.ndMap.getComponent(MapMove)?.setMapInfo(this.ndMap, map);
    map.loadMap(name, drawn);
    this.map = map;
    return map;
  }
}
register(maps_sheet);

export const title = '地图';

export default prefab(maps_sheet, ui => (
  <node {...full}>
    <node node={ui.ndMap} {...full}>
      {use(MapMove)}
      {use(AStar, { bind: ui.finder })}
    </node>
    <TextButton text="巡行" width={140} left={14} top={14} click={ui.didClickPatrol} />
    <TextButton text="国战" width={140} left={164} top={14} click={ui.didClickWar} />
  </node>
));
