/*
 * Lays out the board game's page: the scene with the lap bar, its chest and the board, and below
 * it a panel with the dice in stock, the skip box and three throw buttons. The script receives its
 * parts through binds and the cell prefab through pfbCell, and each click calls one of its
 * methods. The hero, the die and the mask start hidden.
 */
import { Button, prefab, set, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { TextButton } from '../../../kit/button';
import { CheckBox } from '../../../kit/controls/check';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Figure } from '../../../kit/scenery/figure';
import { PageScene } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { WIDTH } from '../../../kit/window';
import { MONTH_PAGE } from '../activities/activity_window';
import { rocking_chest } from '../draws/rocking_chest';
import { monthmid_roll_sys } from './monthmid_roll_sys';
import cell from './monthmid_roll_unit.prefab';

/** The lower left corner of the board, from the top of the page. */
const BOARD = 812;
/** Against his size on the stage. */
const HERO = 1;
/**
 * The literal types must survive the spread into the layout; without "as const" the type and align
 * would widen to plain strings.
 */
const DICE = { type: 'horizontal', align: 'center', height: 48, padLeft: 14, padRight: 20, spacingX: 10 } as const;
/**
 * The order matters: the place in this list also picks the price slot and the click handler. At a
 * width of 212 and a distance of 232, the buttons leave gaps of 20 and take 676 of the panel's
 * 740.
 */
const THROWS = [
  { text: '投一次', role: 'jade', x: -232 },
  { text: '投三次', role: 'jade', x: 0 },
  { text: '投十次', role: 'red', x: 232 },
] as const;

/**
 * The board node has no size; it is only an origin at the lower left corner, so the hero's x and y
 * can be table positions as they are. His scale sits on an inner node and leaves those coordinates
 * alone. The mask comes last in its column, so that while active it lies over the panel and takes
 * the clicks meant for the buttons there.
 */
export default prefab(monthmid_roll_sys, ui => {
  // In the order of THROWS: a new kind of throw needs an entry in both, at the same place.
  const clicks = [ui.didClickOne, ui.didClickThree, ui.didClickTen];
  return (
    <node {...full}>
      {set(ui.winFull, true)}
      {set(ui.pfbCell, cell)}
      <PageScene picture="scene/walk" height={MONTH_PAGE}>
        <node frame="scene/walk-trees" top={198} centerX={0} />
        <node x={-128} top={474}>
          <Figure name="simahui" size={0.36} />
        </node>
        <node x={130} top={480}>
          <Figure name="huangchengyan" size={0.36} mirrored />
        </node>
        <node frame="go-table" top={396} centerX={0} scale={0.9} />
        <TimeRibbon bind={ui.time} top={118} centerX={0} />
        <node frame="panel-lacquer" width={402} height={88} top={178} centerX={0}>
          <ProgressBar bind={ui.bar} role="gold" width={250} height={36} left={28} />
          <button width={110} height={110} right={4} click={ui.didClickLaps}>
            <sprite frame="chest-gold" y={14} scale={0.82}>
              {use(rocking_chest, { bind: ui.chest })}
            </sprite>
            <label bind={ui.lbChest} y={-28} {...look.accent} fontSize={22} />
          </button>
        </node>
        <node node={ui.ndBoard} left={0} top={BOARD} width={0} height={0}>
          <node node={ui.ndHero} active={false}>
            <node scale={HERO}>{use(entity_static_player, { bind: ui.figure })}</node>
          </node>
        </node>
        <node node={ui.ndThrown} top={612} centerX={0} width={0} height={0}>
          <sprite bind={ui.spDie} frame="die-1" active={false} />
        </node>
      </PageScene>
      <node width={WIDTH} centerX={0} top={0} bottom={0}>
        <node frame="panel-lacquer" width={740} height={262} bottom={-6} centerX={0}>
          <layout frame="pill" {...DICE} left={36} top={20}>
            <node frame="itemicon/dice-bone" width={40} height={40} />
            <label bind={ui.lbDice} {...look.scene} />
            {use(Button, { click: ui.didClickDice })}
          </layout>
          <CheckBox bind={ui.skip} onDark text="跳过动画" changed={ui.didClickSkip} right={36} top={8} width={170} />
          {THROWS.map(({ text, role, x }, place) => (
            <>
              <Price bind={ui.prices[place]} onDark x={x} top={82} />
              <TextButton text={text} role={role} x={x} width={212} height={88} bottom={44} click={clicks[place]} />
            </>
          ))}
        </node>
        <button node={ui.ndMask} {...full} quick zoom={1} active={false} click={ui.didClickMask} />
      </node>
    </node>
  );
});
