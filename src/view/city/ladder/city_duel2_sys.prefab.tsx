/*
 * Lays out the ladder page: the player's standing beside the best three, a strip with the rewards,
 * the list of rivals and a lower bar with tries and the button for new rivals. city_duel2_sys
 * fills what is bound here and handles the clicks. The texts of the best three are bound into
 * arrays, which it walks by place.
 */
import { prefab } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemRow, Price } from '../../../kit/things/item';
import { LowerBar } from '../../../kit/window';
import { TriesLeft } from '../../common/counts/tries_left';
import { city_duel2_sys } from './city_duel2_sys';
import rival from './city_duel3_unit.prefab';

/**
 * Places count from 0, while the medal frames count from 1. The rows start at 14, 84 and 154. Each
 * place binds a name, a title and a level under the same index, and city_duel2_sys relies on that:
 * it walks the names and reaches for the other two by the same number.
 */
const BEST = [0, 1, 2];
/** Of the scene that closes the page. */
const CLOSING = 300;

/**
 * The blocks are stacked by hand, so changing one height means moving all that follows: the reward
 * strip ends at 244 + 108 = 352 and the list starts at 362; the list ends at 362 + 604 = 966 and
 * the closing scene starts at 974. The badge has a custom size, so it stays 132 wide and high
 * whichever frame replaces dan-1. In the lower bar the button takes 14 + 204 = 218 from the right,
 * and the price stands eight further in.
 */
export default prefab(city_duel2_sys, ui => (
  <node {...full}>
    <node frame="versus" top={0} centerX={0}>
      <sprite bind={ui.spBadge} frame="dan-1" sizeMode="custom" width={132} height={132} left={8} top={8} />
      <label bind={ui.txtLevel} {...look.accent} fontSize={29} left={142} top={34} />
      <label bind={ui.txtTitle} {...look.scene} fontSize={23} left={142} top={80} />
      <ProgressBar bind={ui.starScore} role="gold" width={250} height={34} left={28} top={154} />
      <label bind={ui.txtTime} {...look.onDark} left={34} top={194} />
      {BEST.map(place => (
        <node right={26} top={14 + 70 * place} width={262} height={62}>
          <node frame={`medal-${place + 1}`} left={0} top={2} width={42} height={50} />
          <label
            bind={ui.txtRankName[place]}
            left={52}
            top={0}
            width={120}
            height={34}
            overflow="shrink"
            {...look.scene}
          />
          <label bind={ui.txtRankTitle[place]} right={0} top={2} {...look.accent} fontSize={22} />
          <label bind={ui.txtRankLevel[place]} left={52} top={34} {...look.scene} fontSize={22} />
        </node>
      ))}
      <node frame="versus-mark" width={104} height={104} />
    </node>
    <node frame="row" width={696} height={108} top={244} centerX={0}>
      <label {...look.heading} fontSize={27} left={26} top={18} string="段位" />
      <label {...look.heading} fontSize={27} left={26} top={54} string="奖励" />
      <fill left={98} width={2} top={22} bottom={22} color="#c99a55" opacity={170} />
      <ItemRow bind={ui.rewards} size={84} left={116} centerY={1} />
      <RoundIcon icon="icon-chest" text="预览" scale={0.9} right={100} centerY={4} click={ui.didClickBox} />
      <RoundIcon icon="icon-rank" text="排行" scale={0.9} right={8} centerY={4} click={ui.didClickRank} />
    </node>
    <List bind={ui.vexaScoll} item={rival} width={696} spacing={8} height={604} top={362} centerX={0} />
    {/* only in high windows */}
    <FramedScene picture="scene/sparring" height={0} top={974} centerX={0} grows={CLOSING} />
    <LowerBar>
      <TriesLeft bind={ui.tries} left={30} centerY={-4} />
      <node frame="cost" width={112} height={48} right={226} centerY={-4}>
        <Price bind={ui.price} />
      </node>
      <TextButton text="换一批" role="silk" width={204} right={14} bottom={12} click={ui.didClickChange} />
    </LowerBar>
  </node>
));
