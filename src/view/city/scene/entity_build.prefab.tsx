import { Block, type Label, type Node, prefab, ref, Sprite, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { floating } from '../../../kit/scenery/floating';
import { look } from '../../../kit/text';
import { building_look } from './building_look';
import { entity_build } from './entity_build';
import { SpeedButton, TimeBar } from './time';

const NAME = { ...look.value, color: '#6b2f1e', fontSize: 23 };
/** By the kinds of `building_look`. */
const PLATES = [
  { frame: 'city-plate-silk', margin: 20, name: NAME, level: undefined },
  { frame: 'city-plate', margin: 20, name: { ...look.scene, fontSize: 23 }, level: { ...look.accent, fontSize: 23 } },
  { frame: 'plate', margin: 40, name: { ...look.plate, fontSize: 28 }, level: { ...look.plate, fontSize: 24 } },
];
const FOOT_OF_PLATE = -46;

export default prefab(entity_build, ui => {
  const picture = ref<Sprite>();
  const [scaffold, builders] = [ref(), ref()];
  const plates = PLATES.map(() => ref<Node>());
  const names = PLATES.map(() => ref<Label>());
  const levels = [ref<Label>(), ref<Label>()];
  const grades = [ref<Sprite>(), ref<Sprite>()];
  return (
    <node>
      <button click={ui.didClickBuild}>
        {use(building_look, {
          bind: ui.look,
          spBuild: picture,
          ndLock: ui.ndLock,
          txtLockLv: ui.txtLockLv,
          ndScaffold: scaffold,
          ndBuilders: builders,
          plates,
          names,
          levels,
          grades,
        })}
        {use(Sprite, { bind: picture })}
        <node node={scaffold} frame="city-scaffold" anchor={[0.5, 0]} y={-8} active={false}>
          <node node={builders}>
            <node frame="city-folk-builder" anchor={[0.5, 0.22]} x={-76} />
            <node frame="city-folk-builder" anchor={[0.5, 0.22]} x={76} scale={[-1, 1]} />
          </node>
        </node>
        <node node={ui.ndLock} frame="city-lock" />
        <label bind={ui.txtLockLv} {...look.accent} fontSize={22} />
        {grades.map((grade, place) => (
          <sprite bind={grade} anchor={[0.5, 16 / 74]} y={FOOT_OF_PLATE} scale={[place ? 1 : -1, 1]} active={false} />
        ))}
        {PLATES.map(({ frame, margin, name, level }, place) => (
          <layout
            node={plates[place]}
            type="horizontal"
            align="center"
            frame={frame}
            y={-27}
            spacingX={10}
            padLeft={margin}
            padRight={margin}
            padTop={3}
            padBottom={5}
            active={place === 0}
          >
            {use(Block)}
            <label bind={names[place]} {...name} />
            {level && <label bind={levels[place - 1]} {...level} />}
          </layout>
        ))}
        <node node={ui.ndTopMove} frame="city-bubble" anchor={[0.5, 0]} y={54} opacity={0}>
          {use(floating, {})}
          <sprite bind={ui.spTopMove} sizeMode="custom" y={54} width={43} height={43} />
          <Badge id={0} bind={ui.redPoint} right={0} top={0} />
        </node>
      </button>
      <TimeBar bind={ui.work} role="gold" width={150} height={30} y={78}>
        <SpeedButton x={86} click={ui.didClickUpSpeed} />
      </TimeBar>
      <TimeBar bind={ui.reward} width={148} height={30} y={30} />
    </node>
  );
});
