/*
 * Fills one row of the queue from a team and its place in it. Place 0 is the team that fights now
 * and gets its own frame, word and colour; the others wait.
 */
import type { CountryFight } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { sideName } from '../country/flags';
import { soldierOf } from '../country/soldiers';
import { STATE } from './siege';

/** Colours of the countries on silk, the last one for nobody. */
const INKS = ['#2a5fae', '#2f8a2e', '#b92d24', '#6a6f78'];
const [FIRST, OTHERS] = ['#b92d24', '#8a6242'];

/** A team in the queue of a siege. */
export class fight_name_unit extends BaseComponent {
  spRow!: Sprite;
  txtCamp!: Label;
  txtName!: Label;
  txtState!: Label;

  initData(place: number, team: CountryFight.SiegeTeam): void {
    const { player } = team;
    // Soldiers carry no country of their own, so theirs is the defender's, the second entry of
    // `country` in the stored siege.
    const country = player ? player.info?.[4] : kivra.NewStore.getData('fightBatData').country?.[1];
    this.spRow.spriteFrame = frameByName(place ? 'row-off' : 'row-on');
    this.txtCamp.string = `${place + 1}.${sideName(country)}`;
    // Countries count from 1: country 2 takes the second ink. An unknown one becomes index -1,
    // finds nothing and falls back to the last ink.
    this.txtCamp.node.color = INKS[(country ?? 0) - 1] ?? INKS[3];
    this.txtName.string = player ? `S${player.info?.[1]} ${player.name}` : (soldierOf(team.uid)?.name ?? '');
    this.txtState.string = i18n(place ? STATE.waits : STATE.fights);
    this.txtState.node.color = place ? OTHERS : FIRST;
  }
}

register(fight_name_unit);
