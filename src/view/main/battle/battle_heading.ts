import type { Common } from '../../../../content/made/messages';
import { BATTLE } from '../../../../content/names';
import { countText } from '../../../../content/rules/terms';
import { Listening } from '../../../core/component/listening';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { getNowBossId } from '../../../helpers/data';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getServTime } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';
import type { BattleView } from '../../../mgrs/battle/battle_view';
import { Config } from '../../../tables/config';
import { damageAt } from './boss_damage';
import type { copy_dzRank_unit } from './copy_dzRank_unit';

/** Among the records of giants: the one that all players fight. */
const SHARED_GIANT = 1;

const RANKED = 3;
const REFRESH_SECONDS = 0.6;

/** Over a battle with a boss: its hit points and who has hurt it most. Over a legion war: how the player stands. */
export class battle_heading extends Listening implements Pick<BattleView, '_refreshBlood'> {
  ndRank!: Node;
  txtBossName!: Label;
  txtMyName!: Label;
  txtMyDamage!: Label;
  blood!: progress_bar;
  /** How many full bars a giant has left. */
  txtLayers!: Label;
  vwRankPeo!: ScrollView<copy_dzRank_unit>;

  ndLegiBat!: Node;
  txtRankNum!: Label;
  txtRankScore!: Label;
  txtKillNum!: Label;
  txtState!: Label;
  txtWin!: Label;

  _maxHp = 0;
  _roleList: readonly Common.Hitter[] | undefined;
  /** Seconds until the ranking is made anew. */
  _updateTime = 0;
  /** Others have killed the boss before this battle was over. */
  _showResult = false;

  override onLoad(): void {
    this.ndLegiBat.active = BattleType === BATTLE.legionWar;
    this.ndRank.active = BattleType === BATTLE.arrest || BattleType === BATTLE.giant;
    if (BattleType === BATTLE.legionWar) this._legBatInfo();
    if (BattleType === BATTLE.arrest) this._setWorldBoss();
    if (BattleType === BATTLE.giant) this._setTopData();
  }

  private _legBatInfo(): void {
    const { rankNum = '', score = '', killNum = '', addAttr = '', winStr = '' } = LegBatInfo ?? {};
    this.txtRankNum.string = String(rankNum);
    this.txtRankScore.string = String(score);
    this.txtKillNum.string = String(killNum);
    this.txtState.string = String(addAttr);
    this.txtWin.string = String(winStr);
  }

  // ---- bosses

  private _setWorldBoss(): void {
    this.nameSides(`${ProName}:`);
    this.addStateLister(() => this._showDamView(), 'MsgUpdateOneBossDataPsp');
    const { bossData, bossCfg } = BossData ?? {};
    if (bossData && bossCfg?.hp) this._refreshBlood(bossData.hp, bossCfg.hp);
    this._showDamView();
  }

  private _setTopData(): void {
    this.nameSides(ProName);
    this.addStateLister(() => this._showDzRank(), 'MsgUpdateDZBossDataPsp');
    this.addStateLister(() => this._dzBossTime(), 'DzBsssTime');
    this._showDzRank();
  }

  private nameSides(boss: string): void {
    this.txtBossName.string = boss;
    this.txtMyName.string = kivra.NewStore.getData('roleInfo').roleData?.name ?? '';
    this.txtMyDamage.string = '0';
    this.blood.setProgress(1);
  }

  _showDamView(): void {
    const { bossInfo } = kivra.NewStore.getData('BossInfo');
    this._roleList = bossInfo?.find(({ id }) => id === BossData?.bossData?.id)?.roleList;
  }

  _showDzRank(): void {
    const { bossInfo } = kivra.NewStore.getData('dzBossInfo');
    this._roleList = bossInfo?.find(({ type }) => type === SHARED_GIANT)?.roleList;
  }

  /** Nobody fights on when the giant goes. */
  _dzBossTime(): void {
    if (!DZBossOnTime) kivra.SkillMgr.showFightEnd();
  }

  _refreshBlood(hp: number, maxHp: number): void {
    this._maxHp = maxHp;
    const layer = BattleType === BATTLE.giant && Config('dzboss')?.[getNowBossId(SHARED_GIANT) ?? 0]?.oncehp;
    this.txtLayers.string = layer ? countText(Math.ceil(hp / layer)) : '';
    if (layer) this.blood.setProgress(Math.floor(hp % layer) / layer);
    else this.blood.setProgress(hp / maxHp, `${formatNumToBig(hp, 1)}/${formatNumToBig(maxHp, 1)}`);
  }

  // ---- who has hurt it most

  override update(dt: number): void {
    this._updateTime -= dt;
    if (!this._roleList || this._updateTime > 0) return;
    this._updateTime = REFRESH_SECONDS;
    this.rank(this._roleList);
  }

  private rank(hitters: readonly Common.Hitter[]): void {
    const now = getServTime();
    const rows = hitters.map(hitter => {
      const totalAck = Math.max(0, Math.min(this._maxHp, damageAt(hitter, now)));
      return { roleData: { roleId: hitter.roleId, name: hitter.name, totalAck, move: true } };
    });
    rows.sort((a, b) => b.roleData.totalAck - a.roleData.totalAck);
    const own = rows.find(({ roleData }) => roleData.roleId === RoleId);
    if (own) this.txtMyDamage.string = String(formatNumToBig(own.roleData.totalAck, 1));
    this.vwRankPeo.showItem(rows.slice(0, RANKED));

    const total = rows.reduce((sum, { roleData }) => sum + roleData.totalAck, 0);
    const isKilled = BattleType !== BATTLE.giant && rows.length > 0 && this._maxHp > 0 && total >= this._maxHp;
    if (!isKilled || this._showResult || rows[0] === own) return;
    this._showResult = true;
    kivra.SkillMgr.showFightEnd();
  }
}

register(battle_heading);
