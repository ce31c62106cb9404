/*
 * Lays out the popup in which a formation is chosen: nine figures on a drill field, three option
 * buttons and a button that confirms. The figures get no final places here, since the script moves
 * them and hides those the formation has no room for. Buttons, highlights and names share one
 * index, the formation's number less one, so they must keep the same order.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { fight_groupset_sys } from './fight_groupset_sys';

/**
 * Indexes into `ndMen` and `spMen`. `after` grows by 0.2 with each, up to 1.6 for the last.
 */
const MEN = [0, 1, 2, 3, 4, 5, 6, 7, 8];
const HALO = { left: -10, right: -10, top: -10, bottom: -10 };

export default prefab(fight_groupset_sys, ui => {
  // The third handler calls `choose(3)`, and its button shows `formation-3`.
  const options = [ui.didClickSquare, ui.didClickWedge, ui.didClickWings];
  return (
    <Popup view={ui} title="阵型" height={742}>
      <FramedScene picture="scene/drill-field" width={536} height={338} top={56} centerX={0}>
        <node y={-76}>
          {MEN.map(place => (
            <Figure node={ui.ndMen[place]} sprite={ui.spMen[place]} size={0.2} after={0.2 * place} />
          ))}
        </node>
      </FramedScene>
      <layout type="horizontal" spacingX={22} top={418} centerX={0}>
        {options.map((click, place) => (
          <button frame="row" width={142} height={126} quick click={click}>
            <node node={ui.ndOptions[place]} frame="row-on" left={0} right={0} top={0} bottom={0}>
              <node frame="select" {...HALO} />
            </node>
            <node frame={`formation-${place + 1}`} y={14} />
            <label bind={ui.txtNames[place]} {...look.value} bottom={6} centerX={0} />
          </button>
        ))}
      </layout>
      <label bind={ui.txtEdge} {...look.note} top={562} centerX={0} />
      <TextButton node={ui.ndSet} text="设置" bottom={40} centerX={0} click={ui.didClickSet} />
    </Popup>
  );
});
