/*
 * Lays out the library window: a scene on top, then the tabs of kinds beside the player's support,
 * then a panel with the books and what they give together. The widgets bound here are filled by
 * city_book_sys, while each tab and each book is drawn by a prefab of its own.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { Few, List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { city_book_sys } from './city_book_sys';
import unit from './city_book_unit.prefab';
import tab from './city_btn_unit.prefab';

/**
 * Half of it turns a place into one counted from the centre, with y upwards: at(336, 214) gives x
 * = 336 - 346 = -10 and y = 131 - 214 = -83.
 */
const HEIGHT = 262;
/** Places in the scene count from its upper left corner. */
const at = (x: number, y: number) => ({ x: x - 346, y: HEIGHT / 2 - y });

/**
 * The notice for an empty kind starts hidden and without text; _showBooks switches it on and fills
 * it.
 */
export default prefab(city_book_sys, ui => (
  <Window view={ui} title="藏书阁">
    <FramedScene picture="scene/library" height={HEIGHT} top={14} centerX={0}>
      <Figure name="reader" size={0.37} {...at(336, 214)} />
      <node frame="library-desk" {...at(328, 182)} />
      <Figure name="pangdegong" size={0.37} {...at(528, 250)} mirrored after={0.4} />
      <Figure name="apprentice" size={0.3} {...at(146, 250)} after={0.8} />
    </FramedScene>
    <List bind={ui.vwTopBtn} item={tab} horizontal spacing={6} width={416} height={76} left={20} top={290} />
    <node frame="pill" right={20} top={304} width={246} height={46}>
      <node frame="ico-support" left={-2} centerY={0} width={50} height={50} />
      <label bind={ui.txtItemName} left={58} centerY={1} {...look.onDark} fontSize={24} />
      <label bind={ui.txtItemNum} right={16} centerY={1} {...look.scene} />
    </node>
    <Panel top={364} bottom={12} centerX={0}>
      <Few bind={ui.books} item={unit} spacingY={20} width={672} top={14} centerX={0} />
      <Empty node={ui.ndEmpty} picture="table" text="" label={ui.txtEmpty} onSilk y={120} active={false} />
      <node frame="panel-well" left={16} right={16} bottom={58} height={76}>
        <rich bind={ui.txtAddAttr} {...look.note} fontSize={23} lineHeight={32} align="center" maxWidth={630} />
      </node>
      <label bind={ui.txtBotTips} bottom={20} centerX={0} {...look.note} />
    </Panel>
  </Window>
));
