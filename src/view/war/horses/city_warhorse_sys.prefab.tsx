/*
 * Lays out the window in which horses are tamed: the landscape with the level's guardian and five
 * horse stands, a panel for the training level above it, and a bar with counters, price and
 * refresh button below. The layout holds only fixed captions and places; the script fills the `ui`
 * slots and later sets texts, pictures and visibility through them. Clicks go back to the script's
 * `didClick` methods. The lists of slots are filled by place, so the index in `FEET` is also the
 * index in `ui.ndHorse` and its sister lists.
 */
import { prefab, use } from '../../../engine';
import { PlusButton, Press, RoundIcon, TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Figure } from '../../../kit/scenery/figure';
import { Landscape } from '../../../kit/scenery/landscape';
import { turning } from '../../../kit/scenery/turning';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { LowerBar, RuleButton, Window } from '../../../kit/window';
import { city_warhorse_sys } from './city_warhorse_sys';
import { HorseStand } from './horse_stand';

/** Where the horses stand in the landscape; those on the right look back. */
const FEET = [
  [-222, 582],
  [222, 582],
  [0, 428],
  [-222, 274],
  [222, 274],
] as const;
/**
 * Scales horse and mat together: the stand draws its mat at 1.4 * 0.75 = 1.05 and lowers the horse
 * by 13 * 0.75 = 9.75, so that the hooves stay on the mat.
 */
const HORSE = 0.75;
/**
 * Shared by the guardian's figure, name and button: the figure stands at y 894, the name at 872
 * and the button at 816, so they move together.
 */
const LORD = { x: 192, y: 894 };

/**
 * The button of a horse is centred 50 above its feet and the stand is set 50 back down, so place 2
 * has its button at y 478 and its hooves at 428 again. `data` carries the place from 0, while the
 * server's `pos` counts from 1. A later place gets a larger `after` for its breathing, from 0 to
 * 2.
 */
export default prefab(city_warhorse_sys, ui => (
  <Window view={ui} title="相马场" corner={<RuleButton click={ui.didClickRule} />}>
    <Landscape picture="scene/paddock" isFull>
      <Figure sprite={ui.spMyHero} size={0.32} {...LORD} />
      <label bind={ui.txtMyName} {...look.scene} fontSize={26} x={LORD.x} y={LORD.y - 22} />
      <TextButton text="挑战" width={192} height={78} x={LORD.x} y={LORD.y - 78} click={ui.didClickBoss} />
      {FEET.map(([x, y], place) => (
        <Press node={ui.ndHorse[place]} data={place} width={250} height={270} x={x} y={y + 50} click={ui.didClickHorse}>
          <HorseStand
            horse={ui.spHorse[place]}
            mat={ui.vexaHorse[place]}
            size={HORSE}
            mirrored={x > 0}
            after={0.5 * place}
            y={-50}
          />
          <label bind={ui.txtHorseName[place]} {...look.scene} fontSize={26} y={-100} />
          <rich bind={ui.rtHorseTime[place]} {...look.scene} fontSize={22} y={-130} />
          <node node={ui.ndHave[place]} frame="pill" width={126} height={38} y={-132}>
            <label {...look.scene} color={ENOUGH_ON_DARK} y={1} string="已驯服" />
          </node>
        </Press>
      ))}
    </Landscape>
    <node frame="panel-lacquer" width={696} height={116} top={10} centerX={0}>
      <label bind={ui.txtLevel} {...look.accent} font="title" fontSize={34} left={28} centerY={18} />
      <ProgressBar bind={ui.ndExp} role="gold" left={146} centerY={18} width={284} height={34} />
      <label bind={ui.txtNowMaxName} {...look.onDark} left={28} centerY={-25} />
      <node node={ui.ndLight} frame="glow" x={132} width={210} height={210}>
        {use(turning)}
      </node>
      <Press x={132} width={100} height={100} click={ui.didClickReward}>
        <sprite bind={ui.spChest} frame="chest" scale={0.8} />
      </Press>
      <TextButton
        node={ui.ndClaim}
        role="jade"
        text="领取"
        width={140}
        height={74}
        right={18}
        centerY={0}
        click={ui.didClickGet}
      />
    </node>
    <RoundIcon icon="icon-quest" text="日志" scale={0.9} left={6} top={134} click={ui.didClickLog} />
    <RoundIcon icon="icon-gallery" text="图鉴" scale={0.9} left={6} top={242} click={ui.didClickBook} />
    <layout frame="pill" type="horizontal" padLeft={26} padRight={26} padTop={4} padBottom={4} bottom={126} centerX={0}>
      <rich bind={ui.rtTime} {...look.scene} />
    </layout>
    <LowerBar>
      <layout type="horizontal" align="center" spacingX={8} left={22} centerY={-2}>
        <label {...look.onDark} string="驯马" />
        <label bind={ui.txtChangeTime} {...look.accent} fontSize={30} />
        <PlusButton data={0} click={ui.didClickAdd} />
        <label {...look.onDark} string="挑战" />
        <label bind={ui.txtArtificeTime} {...look.accent} fontSize={30} />
        <PlusButton data={1} click={ui.didClickAdd} />
      </layout>
      <node frame="cost" width={112} height={48} right={204} centerY={-2}>
        <Price bind={ui.vexaNum} size={38} />
      </node>
      <TextButton
        role="silk"
        text="换一批"
        width={182}
        height={76}
        right={14}
        centerY={-2}
        click={ui.didClickRefresh}
      />
    </LowerBar>
  </Window>
));
