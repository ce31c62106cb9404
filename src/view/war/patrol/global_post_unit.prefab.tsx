import { prefab, use } from '../../../engine';
import { Press } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { global_post_unit } from './global_post_unit';

const POSTER = { width: 268, height: 372 };

export default prefab(global_post_unit, ui => (
  <node {...POSTER}>
    <node node={ui.ndGlow} frame="glow" width={620} height={620} active={false}>
      {use(turning)}
    </node>
    <Press node={ui.ndPoster} frame="poster" {...POSTER} click={ui.didClick}>
      <node frame="poster-pin" y={182} />
      <label bind={ui.txtTitle} {...look.heading} fontSize={34} y={132} />
      <sprite bind={ui.spHorse} sizeMode="custom" width={220} height={220} y={-4} />
      <node node={ui.ndTime} frame="panel-well" width={188} height={46} y={-142}>
        <label bind={ui.txtTime} {...look.value} fontSize={28} color="#2b8b7c" />
      </node>
      <Seal node={ui.ndDone} text="已完成" y={-130} rotation={-8} />
    </Press>
  </node>
));
