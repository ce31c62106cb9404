import { type Label, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { Place } from '../../../kit/people/place';
import type { place_mark } from '../../../kit/people/place_mark';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { damage_row } from './damage_row';
import { Board, ResultScreen } from './result_screen';
import { result_win_sys } from './result_win_sys';

const DamageRow = ({ bind }: { bind: Slot<damage_row> }) => {
  const [row, place] = [ref<Sprite>(), ref<place_mark>()];
  const [name, damage, share] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <node width={636} height={70}>
      {use(damage_row, { bind, spRow: row, place, txtName: name, txtDamage: damage, txtShare: share })}
      <sprite bind={row} frame="row" {...full} />
      <Place bind={place} size={44} left={40} />
      <label bind={name} {...look.value} fontSize={26} left={84} centerY={0} />
      <label bind={damage} {...look.value} fontSize={27} color={look.heading.color} right={156} centerY={0} />
      <label bind={share} {...look.note} right={24} centerY={0} />
    </node>
  );
};

export default prefab(result_win_sys, ui => (
  <ResultScreen
    view={ui}
    word="outcome-win"
    heading={ui.ndWinTitile}
    body={ui.ndBody}
    behind={<node node={ui.ndRotate} frame="glow" width={1000} height={1000} />}
  >
    <Board node={ui.ndPlaces} heading="名次">
      <node frame="row" width={636} height={126}>
        <label bind={ui.txtPlaces[0]} {...look.note} fontSize={38} bold x={-170} />
        <node frame="arrow-next" />
        <label bind={ui.txtPlaces[1]} {...look.value} fontSize={50} color={SHORT} x={170} />
      </node>
    </Board>
    <Board node={ui.ndDamages} heading="伤害排名">
      {[0, 1, 2].map(place => (
        <DamageRow bind={ui.damages[place]} />
      ))}
    </Board>
    <Board node={ui.ndReward} headingLabel={ui.txtReward}>
      <ItemRow bind={ui.rewards} size={108} named="dark" type="grid" width={660} />
      <layout node={ui.ndTopMission} type="horizontal" align="center" spacingX={10}>
        <node frame="icon-chest" width={36} height={36} />
        <label bind={ui.txtMissionNum} {...look.scene} />
        <label bind={ui.txtMissionRwd} {...look.scene} />
      </layout>
    </Board>
  </ResultScreen>
));
