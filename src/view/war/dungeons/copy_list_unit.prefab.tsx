import { RedPoint } from '../../../core/component/redpoint';
import { prefab, ref, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { copy_list_unit } from './copy_list_unit';

export default prefab(copy_list_unit, ui => {
  const shine = ref();
  return (
    <button width={696} height={164} zoom={1} click={ui.didClickEnter}>
      <sprite bind={ui.spPic} sizeMode="custom" left={8} right={8} top={7} bottom={7} />
      <node frame="frame-scene" {...full} />
      <label bind={ui.txtName} {...look.plate} fontSize={42} left={34} top={32} />
      <label bind={ui.txtTime} {...look.accent} fontSize={22} left={34} top={98} />
      <node right={46} top={-14} width={60} height={60}>
        {use(RedPoint, { bind: ui.rpShine, rpNode: shine })}
        <node node={shine}>
          <node frame="glow" width={130} height={130}>
            {use(turning)}
          </node>
          <node frame="war-clash" width={52} height={52} />
        </node>
      </node>
      <Badge bind={ui.rpCount} id={0} counts right={-4} top={-4} />
    </button>
  );
});
