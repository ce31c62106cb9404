/*
 * Builds the terrace window: a landscape with eight cards for the paintings of others, the
 * player's own card in the middle, two counters, and a bar of buttons below. Both kinds of card
 * attach a `city_center_unit` to their node and hand it refs to their labels, easel and figures,
 * which that script then fills and switches. Clicks on the cards are not wired here, since the
 * unit listens for them itself in `onLoad`. The remaining buttons call the window's script
 * directly.
 */
import { type Label, type NodeProps, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import { PlusButton, RoundIcon, TextButton } from '../../../kit/button';
import { Figure } from '../../../kit/scenery/figure';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { Cost } from '../../../kit/things/costs';
import { LowerBar, RuleButton, Window } from '../../../kit/window';
import { city_center_sys } from './city_center_sys';
import { city_center_unit } from './city_center_unit';
import { Easel } from './easel';
import type { painting_stand } from './painting_stand';

/** Where the easels of others stand, and who paints there: on the right side, or mirrored on the left. */
const PLACES = [
  { x: -228, y: 758, painter: 'reader', side: 1 },
  { x: 0, y: 798, painter: 'lady-reader', side: 1 },
  { x: 228, y: 758, painter: 'cuizhouping', side: -1 },
  { x: -228, y: 476, painter: 'apprentice', side: 1 },
  { x: 228, y: 476, painter: 'student', side: -1 },
  { x: -228, y: 200, painter: 'simahui', side: 1 },
  { x: 0, y: 184, painter: 'clerk', side: -1 },
  { x: 228, y: 200, painter: 'qingluan', side: -1 },
] as const;
/**
 * Used for the own card as well as for the empty easel with its button. They lie on the same spot,
 * and the script's `show` makes just one of them active, depending on whether the player paints.
 */
const OWN = { x: 0, y: 480 };
/** Around the text of a pill. */
const ROOM = { padLeft: 24, padRight: 24, padTop: 8, padBottom: 8 };

/**
 * Common to the two round icons, which add the side they stand on.
 */
const icon = { width: 80, height: 80, top: 80 };

/**
 * The slot through which the window's script gets the card's component, to pass paintings to it.
 */
interface CardProps extends NodeProps {
  bind: Slot<city_center_unit>;
}

/**
 * A `side` of 1 puts the painter at x 65 and the guide at -56; -1 gives -65 and 56. The two
 * figures are mirrored by opposite conditions, so exactly one of them is mirrored on either side.
 */
interface OtherProps extends CardProps {
  painter: string;
  side: 1 | -1;
}

/** Somebody else's painting. All of it is the button. */
const Other = ({ bind, painter, side, ...rest }: OtherProps) => {
  const [title, name, state, guided] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const [stand, guide] = [ref<painting_stand>(), ref()];
  // `shrink` keeps a long name within the 236 units of the line.
  const line = { ...look.scene, width: 236, height: 32, align: 'center', overflow: 'shrink' } as const;
  // `state` and `guided` are drawn at the same height. That works because the unit empties one
  // whenever it fills the other.
  const parts = { txtTitle: title, txtName: name, txtTime: state, txtCold: guided };
  return (
    <button width={200} height={230} anchor={[0.5, 0.25]} {...rest}>
      {use(city_center_unit, { bind, stand, ndDrive2: guide, ...parts })}
      <Figure name={painter} size={0.22} x={side * 65} mirrored={side < 0} />
      <Figure node={guide} name="scholar" size={0.22} x={side * -56} mirrored={side > 0} />
      <Easel bind={stand} scale={0.74} />
      <label bind={title} y={172} {...line} />
      <label bind={name} y={-21} {...line} />
      <label bind={state} y={-48} {...line} fontSize={22} />
      <label bind={guided} y={-48} {...line} fontSize={22} />
    </button>
  );
};

/**
 * A slot instead of a figure's name, because the script picks the picture at run time from the
 * player's hero card.
 */
interface OwnProps extends CardProps {
  painter: Slot<Sprite>;
}

/**
 * Unlike the cards of others this one hands over `ndDrive`, the button that sends the guide away,
 * and no `txtCold`. The unit treats both as optional. The card itself is a plain node, not a
 * button.
 */
const Own = ({ bind, painter, ...rest }: OwnProps) => {
  const [title, name, time] = [ref<Label>(), ref<Label>(), ref<Label>()];
  const [stand, guide, away] = [ref<painting_stand>(), ref(), ref()];
  const parts = { txtTitle: title, txtName: name, txtTime: time };
  return (
    <node {...rest}>
      {use(city_center_unit, { bind, stand, ndDrive2: guide, ndDrive: away, ...parts })}
      <Figure sprite={painter} size={0.3} x={92} />
      <Figure node={guide} name="pangdegong" size={0.3} x={-80} mirrored />
      <Easel bind={stand} />
      <label bind={title} y={230} {...look.scene} />
      <layout frame="pill" type="horizontal" align="center" spacingX={6} {...ROOM} y={-26}>
        <label bind={name} {...look.scene} />
        <label bind={time} {...look.scene} />
      </layout>
      <TextButton node={away} text="驱离" role="silk" width={140} height={72} y={-72} />
    </node>
  );
};

/**
 * The index in `PLACES` is also the index in `ui.others` and in the server's list: its third
 * painting, index 2, appears at x 228, y 758. Reordering the places therefore moves the paintings.
 * The price and the button for finishing at once are `ndAddSpeed` 0 and 1 and are switched
 * together, while the button for a new batch stays visible.
 */
export default prefab(city_center_sys, ui => (
  <Window view={ui} title="铜雀台" corner={<RuleButton click={ui.didClickRule} />}>
    <Landscape picture="scene/painting-terrace" isFull>
      {PLACES.map((place, index) => (
        <Other bind={ui.others[index]} {...place} />
      ))}
      <Own bind={ui.own} painter={ui.spPainter} {...OWN} />
      <node node={ui.ndPicture} {...OWN}>
        <Easel />
        <TextButton text="作画" width={208} height={82} y={-50} click={ui.didClickDrawBtn} />
      </node>
    </Landscape>
    <node frame="pill" left={14} top={16} width={232} height={48}>
      <layout type="horizontal" spacingX={10} left={24} centerY={0}>
        <label {...look.scene} string="作画" />
        <label bind={ui.txtChange} {...look.accent} />
      </layout>
      <PlusButton right={0} centerY={0} click={ui.didClickAddCount} />
    </node>
    <layout frame="pill" type="horizontal" align="center" spacingX={10} {...ROOM} right={14} top={17}>
      <label {...look.scene} string="指点" />
      <label bind={ui.txtFinger} {...look.accent} />
      <label bind={ui.txtTime} {...look.onDark} />
    </layout>
    <RoundIcon icon="icon-guide" text="记事" {...icon} left={9} click={ui.didClickLog} />
    <RoundIcon icon="icon-shop" text="商店" {...icon} right={9} click={ui.didClickShop} />
    <LowerBar>
      <layout type="horizontal" align="center" spacingX={46} centerX={0} centerY={-2}>
        <TextButton text="换一批" role="silk" width={216} height={78} click={ui.didClickChangeOneBtn} />
        <Cost plain node={ui.ndAddSpeed[0]} bind={ui.addSpeedPrice} width={114} height={46} />
        <TextButton node={ui.ndAddSpeed[1]} text="加速" width={252} height={82} click={ui.didClickAddSpeed} />
      </layout>
    </LowerBar>
  </Window>
));
