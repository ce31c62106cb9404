import { prefab, set } from '../../../engine';
import { look } from '../../../kit/text';
import { common_book_unit } from './common_book_unit';
import hero from './common_book2_unit.prefab';

const WIDTH = 662;
const GAP = 8;

export default prefab(common_book_unit, ui => (
  <layout type="vertical" align="center" spacingY={8} padBottom={10}>
    {set(ui.pfHero, hero)}
    <layout type="horizontal" align="center" spacingX={12}>
      <node frame="rule" width={180} height={20} />
      <node frame="plate" width={230} height={50}>
        <label bind={ui.lbTitle} y={2} {...look.scene} font="title" fontSize={27} />
      </node>
      <node frame="rule" width={180} height={20} scale={[-1, 1]} />
    </layout>
    <layout node={ui.ndHeroes} type="grid" width={WIDTH + 1} spacingX={GAP} spacingY={GAP} />
  </layout>
));
