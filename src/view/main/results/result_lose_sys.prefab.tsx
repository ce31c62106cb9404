import { BUTTON } from '../../../../content/names';
import { NetSprite } from '../../../core/pictures/netsprite';
import { prefab, use } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { result_lose_sys } from './result_lose_sys';
import { Board, ResultScreen } from './result_screen';

const WAYS = [
  { btnId: BUTTON.heroes, icon: 'hero', text: '武将' },
  { btnId: BUTTON.equipment, icon: 'gear', text: '装备' },
  { btnId: BUTTON.recruitment, icon: 'recruit', text: '招募' },
  { btnId: BUTTON.mounts, icon: 'mount', text: '坐骑' },
];

export default prefab(result_lose_sys, ui => (
  <ResultScreen view={ui} word="outcome-lose">
    <label bind={ui.txtLoseDes} {...look.scene} fontSize={28} />
    <Board heading="变强之路">
      <layout node={ui.ndWays} type="horizontal" spacingX={44}>
        {WAYS.map(({ btnId, icon, text }) => (
          <Press frame="btn-round" nick={btnId} btnId={btnId} data={btnId} click={ui.didClickWay}>
            <node y={6} width={56} height={56}>
              {use(NetSprite, { iconpath: 'art/buttonicon/', iconid: icon, sizeMode: 'custom' })}
            </node>
            <label y={-42} {...look.scene} string={text} />
          </Press>
        ))}
      </layout>
    </Board>
  </ResultScreen>
));
