import { HERO } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import type { podium } from './podium';
import type { rank_row } from './rank_row';
import { Podium, RankHeads, RankRow } from './ranks';

const RANKS = [
  { rank: 1, name: '醉卧沙场', head: HERO.lvBu, facts: ['龙骧营', '骠骑将军·三'] },
  { rank: 2, name: '韦孤城', head: HERO.simaYi, facts: ['虎豹骑', '车骑将军·十'] },
  { rank: 3, name: '何惊鸿', head: HERO.guanYu, facts: ['陷阵营', '车骑将军·九'] },
  { rank: 4, name: '司马长歌无双剑', head: HERO.sunShangxiang, facts: ['无', '车骑将军·九'] },
];

export class ranks_sheet extends Component {
  podium!: podium;
  rows!: rank_row[];

  override onLoad(): void {
    this.podium.setWinners(RANKS.slice(0, 3));
    this.rows.forEach((row, i) => {
      row.setEntry(RANKS[i] ?? { rank: (i - 4) * 7, name: '白马听风', facts: ['龙骧营', '车骑将军·六'] });
    });
  }
}

export const title = '排行';

export default prefab(ranks_sheet, ui => (
  <node {...full}>
    <Podium bind={ui.podium} top={10} />
    <RankHeads texts={['名次', '主公', '军团', '等级']} top={444} />
    {[0, 1, 2, 3].map(i => (
      <RankRow bind={ui.rows[i]} top={486 + i * 98} />
    ))}
    <RankRow bind={ui.rows[4]} own top={886} />
    <RankRow bind={ui.rows[5]} own top={980} />
  </node>
));
