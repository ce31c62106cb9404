import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { fight_detail_unit } from './fight_detail_unit';
import { HeadCell } from './head_cell';

const SIDES = ['left', 'right'] as const;
const OTHERS = [0, 1, 2, 3, 4];
const NAME = { ...look.value, top: 50, width: 112, height: 34, overflow: 'shrink' } as const;
const MARK = { sizeMode: 'custom', width: 72, height: 54, top: 86 } as const;

export default prefab(fight_detail_unit, ui => (
  <node frame="row" width={556} height={216}>
    <label bind={ui.txtTitle} {...look.heading} fontSize={26} top={10} centerX={0} />
    {SIDES.map((side, place) => (
      <>
        <HeadCell bind={ui.leaders[place]} size={86} {...{ [side]: 12 }} top={48} />
        <label bind={ui.txtNames[place]} {...NAME} align={side} {...{ [side]: 108 }} />
        <sprite bind={ui.spMarks[place]} {...MARK} {...{ [side]: 108 }} />
        {OTHERS.map(index => (
          <HeadCell
            bind={(place ? ui.right : ui.left)[index]}
            size={46}
            quality={4}
            top={144}
            left={(place ? 300 : 12) + 49 * index}
          />
        ))}
      </>
    ))}
    <TextButton text="回放" role="jade" width={112} height={70} centerX={0} top={68} click={ui.didClickReplay} />
  </node>
));
