import { type Label, type NodeProps, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import { type Click, Press, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import type { camp_seal } from '../../../kit/heroes/camp_seal';
import { CampSeal, StarRow } from '../../../kit/heroes/heroes';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { turning } from '../../../kit/scenery/turning';
import { look, SHORT } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { SkillWords } from '../../../kit/things/skill';
import { awake_place } from './awake_place';
import { card_awake_unit } from './card_awake_unit';

/** In a high window. */
const HIGHER = 400;
/** Of the ring, from the middle of the scene. */
const RING = -74;
const SIDE = 183;
const PLACES = [
  { x: -SIDE, y: 46 },
  { x: SIDE, y: 46 },
  { x: -SIDE, y: -130 },
  { x: SIDE, y: -130 },
];
const SIZE = 104;
/** On the ground of gains. */
const NEXT = '#1c6f5c';

interface PlaceProps extends Pick<NodeProps, 'x' | 'y'> {
  bind: Slot<awake_place>;
  click?: Click;
}

const Place = ({ bind, click, ...rest }: PlaceProps) => {
  const [cell, camp] = [ref<item_cell>(), ref<camp_seal>()];
  const [offer, add] = [ref<Sprite>(), ref()];
  const [count, name] = [ref<Label>(), ref<Label>()];
  return (
    <node width={SIZE} height={SIZE} {...rest}>
      {use(awake_place, { bind, cell, camp, spOffer: offer, ndAdd: add, lbCount: count, lbName: name })}
      <ItemCell bind={cell} size={SIZE} />
      {click && (
        <Press width={SIZE} height={SIZE} click={click}>
          <sprite bind={offer} frame="offer-0" width={SIZE} height={SIZE} />
          <node node={add} frame="add" width={52} height={52} />
        </Press>
      )}
      {!click && <sprite bind={offer} active={false} />}
      {!click && <node node={add} active={false} />}
      <CampSeal bind={camp} size={36} left={-8} top={-8} />
      <node frame="pill" width={74} height={32} bottom={-14} centerX={0}>
        <label bind={count} {...look.scene} fontSize={22} y={1} />
      </node>
      <label bind={name} y={-84} {...look.scene} fontSize={22} />
    </node>
  );
};

export default prefab(card_awake_unit, ui => (
  <node width={532} height={1050} top={20} centerX={0} grows={HIGHER}>
    <FramedScene
      picture="scene/awaken-night"
      width={522}
      height={484}
      top={6}
      centerX={0}
      front={
        <>
          <label bind={ui.lbTitle} {...look.scene} fontSize={30} top={10} centerX={0} />
          <StarRow bind={ui.stars} size={48} width={430} top={54} centerX={0} />
        </>
      }
    >
      <node frame="glow" width={210} height={210} y={RING}>
        {use(turning)}
      </node>
      <sprite bind={ui.spStar} sizeMode="custom" width={128} height={128} y={RING} />
      <TextButton role="jade" text="预览" width={132} height={74} y={RING - 118} click={ui.didClickPreviewBtn} />
      <node node={ui.ndPlaces}>
        {PLACES.map((place, i) => (
          <Place
            bind={ui.places[i]}
            {...place}
            click={[undefined, undefined, ui.didClickSpecific, ui.didClickGroup][i]}
          />
        ))}
      </node>
    </FramedScene>
    <node node={ui.ndTop} frame="plate" width={360} height={72} top={530} centerX={0} active={false}>
      <label {...look.scene} fontSize={26} y={2} string="已达最高觉醒等级" />
    </node>
    <node node={ui.ndNext} {...full}>
      <layout type="vertical" spacingY={8} top={500} centerX={0}>
        <SkillWords bind={ui.normal} />
        <SkillWords bind={ui.special} />
        <node frame="panel-gain" width={532} height={108}>
          <label bind={ui.lbGains} {...look.value} color={NEXT} fontSize={22} lineHeight={32} left={20} centerY={0} />
        </node>
      </layout>
      <NamedCost bind={ui.cost} width={352} bottom={136} centerX={0} />
      <TextButton
        node={ui.ndAwake}
        role="main"
        text="觉醒"
        width={338}
        bottom={30}
        centerX={0}
        click={ui.didClickAwakeBtn}
      />
      <label bind={ui.lbStars} {...look.value} color={SHORT} bottom={66} centerX={0} />
    </node>
  </node>
));
