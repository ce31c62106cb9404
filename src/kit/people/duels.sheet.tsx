import { HERO } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import type { duel_row } from './duel_row';
import { DuelRow } from './duels';

export class duels_sheet extends Component {
  rows!: duel_row[];

  override onLoad(): void {
    const [won, lost] = this.rows;
    won.setDuel({ image: HERO.lvBu, name: '醉卧沙场' }, { image: HERO.simaYi, name: '青萝' }, true);
    const own = { image: HERO.guanYu, name: '司马长歌无双剑', note: '第128名' };
    lost.setDuel(own, { image: HERO.sunShangxiang, name: '白马听风', note: '第7名' }, false);
  }

  didClick(): void {}
}

export const title = '对战';

export default prefab(duels_sheet, ui => (
  <node {...full}>
    {[0, 1].map(i => (
      <DuelRow bind={ui.rows[i]} click={ui.didClick} top={20 + i * 166} />
    ))}
  </node>
));
