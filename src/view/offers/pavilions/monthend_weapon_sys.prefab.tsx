/*
 * Lays out a pavilion: a hill and a showpiece ringed by prizes, with round buttons at the sides
 * and a panel for drawing below. The binds fill the fields of monthend_weapon_sys, which decides
 * at run time what is visible, and taps go straight to its click methods. The sprite and the hero
 * share the middle; the view shows one of them according to the pavilion.
 */
import { prefab, ref, type Slot, set, use } from '../../../engine';
import { Press, RoundIcon } from '../../../kit/button';
import { CheckBox } from '../../../kit/controls/check';
import { TimeRibbon } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { rocking_chest } from '../draws/rocking_chest';
import { monthend_weapon_sys } from './monthend_weapon_sys';
import prize from './monthend_weapon_unit.prefab';
import { prize_clouds } from './prize_clouds';

/** Clockwise from the upper left. */
const PLACES = [
  [-118, 262],
  [118, 262],
  [270, 128],
  [270, -40],
  [118, -196],
  [-118, -196],
  [-270, -40],
  [-270, 128],
];

/** It stands behind the panel, under a high sky. */
const HILL = { width: 960, height: 1518, bottom: -20 };

/**
 * Hands the nodes to prize_clouds, which puts prizes into them and flies them by the negated x and
 * y of their place. That reaches the middle because the places are measured from the centre of
 * this node.
 */
const Clouds = ({ bind }: { bind: Slot<prize_clouds> }) => {
  // One ref for each entry of PLACES. The same index ties the ref to its coordinates and to the
  // prize that is put there, so a place added to the list needs no other change.
  const [places, cover] = [PLACES.map(() => ref()), ref()];
  return (
    <node {...full}>
      {use(prize_clouds, { bind, pfbPrize: prize, places, ndCover: cover })}
      {PLACES.map(([x, y], place) => (
        <node node={places[place]} x={x} y={y} />
      ))}
      <button node={cover} {...full} zoom={1} quick active={false} />
    </node>
  );
};

/**
 * The hill is 960 wide and clipped, while buttons and panel keep to a centred column of 720; wider
 * screens thus see more hill, but the controls do not move apart.
 */
export default prefab(monthend_weapon_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <node width={HILL.width} centerX={0} top={0} bottom={0} clips>
      <sprite bind={ui.spHill} {...HILL} />
      <node width={720} height={640} bottom={378} centerX={0}>
        <node frame="lotus-stand" y={-72} />
        <sprite bind={ui.spShown} sizeMode="custom" />
        <node node={ui.ndHero} y={-56}>
          <Figure name="lvbu" size={0.56} />
        </node>
        <Clouds bind={ui.clouds} />
      </node>
    </node>
    <node width={720} centerX={0} top={0} bottom={0}>
      <TimeRibbon bind={ui.time} left={14} top={10} />
      <RoundIcon icon="icon-guide" text="概率" left={16} top={82} width={74} height={74} click={ui.didClickRate} />
      <RoundIcon
        node={ui.ndRanking}
        icon="icon-rank"
        text="排行"
        right={16}
        top={82}
        width={74}
        height={74}
        click={ui.didClickRanking}
      />
      <RoundIcon icon="icon-auto" text="兑换" left={16} bottom={404} width={74} height={74} click={ui.didClickShop} />
      <RoundIcon
        node={ui.ndGifts}
        icon="icon-shop"
        text="礼包"
        right={16}
        bottom={404}
        width={74}
        height={74}
        click={ui.didClickGifts}
      />
      <Panel height={338} bottom={12} centerX={0}>
        <ProgressBar bind={ui.bar} role="gold" width={520} height={36} left={24} top={42} />
        <rich bind={ui.rtSure} left={26} top={100} {...look.body} />
        <CheckBox bind={ui.skip} text="跳过动画" width={170} right={26} top={96} changed={ui.didClickSkip} />
        <Press width={112} height={104} right={18} top={0} click={ui.didClickChest}>
          <sprite frame="chest-gold">{use(rocking_chest, { bind: ui.chest })}</sprite>
        </Press>
        <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} />
      </Panel>
    </node>
  </node>
));
