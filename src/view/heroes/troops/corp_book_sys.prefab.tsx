import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import { corp_book_sys } from './corp_book_sys';
import troop from './corp_item_unit.prefab';

/** Who drills there, and where from the middle. */
const DRILL = [
  [-250, 'soldier-spear'],
  [-130, 'soldier-guard'],
  [130, 'soldier-guard'],
  [250, 'soldier-spear'],
] as const;

export default prefab(corp_book_sys, ui => (
  <Window view={ui} title="兵种图鉴">
    <FramedScene picture="scene/muster" height={296} top={14} centerX={0}>
      {DRILL.map(([x, name], place) => (
        <Figure name={name} size={0.34} x={x} y={-118} mirrored={x > 0} after={place * 0.3} />
      ))}
    </FramedScene>
    <ListPage bind={ui.svTroops} item={troop} columns={4} spacing={[8, -52]} top={324} />
  </Window>
));
