import { type Label, prefab, type Slot, Sprite, use } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { look } from '../../../kit/text';
import { entity_fightbuild } from './entity_fightbuild';

const THREE = [0, 1, 2];
/** From the lower edge of a picture to the foot of the city. */
const FOOT = 21;

const Forces = ({ labels }: { labels: Readonly<Record<number, Slot<Label>>> }) => (
  <>
    {THREE.map(place => (
      <label bind={labels[place]} {...look.scene} fontSize={22} />
    ))}
  </>
);

export default prefab(entity_fightbuild, ui => (
  <node>
    <button anchor={[0.5, 0]} y={-FOOT} click={ui.didClickBuild}>
      {use(Sprite, { bind: ui.spTown })}
    </button>
    <node node={ui.ndSiege} active={false}>
      <node frame="war-smoke" anchor={[0.5, 0]} x={-90} y={-16} />
      <node frame="war-smoke" anchor={[0.5, 0]} x={90} y={-16} scale={[-0.8, 0.8]} />
      <button frame="war-clash" y={214} width={78} height={78} click={ui.didClickBuild} />
    </node>
    <node node={ui.ndRaiders} active={false} />
    <button width={108} height={36} y={-50} click={ui.didClickBuild}>
      {use(Sprite, { bind: ui.spPlate, type: 'sliced', sizeMode: 'custom' })}
      <label bind={ui.txtName} x={12} y={1} {...look.scene} fontSize={23} />
      <sprite bind={ui.spSeal} sizeMode="custom" width={44} height={44} left={-16} />
    </button>
    <layout type="vertical" anchor={[0.5, 1]} y={-72} spacingY={4}>
      <layout node={ui.ndForces} type="horizontal" spacingX={8} frame="pill" height={36} padLeft={14} padRight={14}>
        <node frame="war-attack" width={26} height={26} />
        <Forces labels={ui.txtAttack} />
        <node frame="war-defence" width={26} height={26} />
        <Forces labels={ui.txtDefence} />
      </layout>
      <layout node={ui.ndOwner} type="horizontal" spacingX={6} frame="pill" height={32} padLeft={10} padRight={14}>
        <node frame="icon-war-seat" width={24} height={24} />
        <label bind={ui.txtOwner} {...look.scene} fontSize={21} />
      </layout>
    </layout>
    <node node={ui.ndOrders} active={false}>
      <layout type="horizontal" spacingX={22}>
        <RoundIcon node={ui.ndGo} icon="icon-war-go" text="前往" click={ui.didClickGo} />
        <RoundIcon node={ui.ndLook} icon="icon-war-watch" text="观战" click={ui.didClickLook} />
        <RoundIcon icon="icon-war-seat" text="太守" click={ui.didClickProtect} />
      </layout>
    </node>
  </node>
));
