import { SpriteList } from '../../../core/pictures/sprite_list';
import { frameByName, prefab, type SpriteFrame, use } from '../../../engine';
import { role_create_unit } from './role_create_unit';

const SIZE = 92;
/** By the number of the job. */
const FRAMES = ['cell-5', 'cell-3', 'cell-2', 'cell-4'];

export default prefab(role_create_unit, ui => (
  <node width={SIZE} height={SIZE}>
    <node node={ui.ndLight} frame="select" width={SIZE + 30} height={SIZE + 30} active={false} />
    <button frame={FRAMES[0]} width={SIZE} height={SIZE} click={ui.didClickRole}>
      {use(SpriteList, {
        bind: ui.vexaJob,
        spriteList: [{ sprite: FRAMES.map(name => frameByName(name) as SpriteFrame) }],
      })}
      <sprite bind={ui.spHead} sizeMode="custom" width={76} height={78} />
    </button>
  </node>
));
