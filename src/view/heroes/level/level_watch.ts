import type { Common } from '../../../../content/made/messages';
import { LEADER } from '../../../global/team';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { levelOf } from '../detail/hero_record';
import type { Trainee } from './level_panel';

const REACHED = 1001063;
/** Every so many levels bring a new title. */
const TITLE_LEVELS = 10;

/** Tells the player when a hero has reached the level that was asked for. A failed try says nothing. */
export class level_watch {
  private readonly levels = new Map<number, number>();

  /** A level is asked for: from now on the hero's records count. */
  expect(hero: Trainee): void {
    this.levels.set(hero.uid, levelOf(hero));
  }

  hear(hero?: Common.Member): void {
    if (!hero || hero.level <= (this.levels.get(hero.uid) ?? hero.level)) return;
    this.levels.set(hero.uid, hero.level);
    tell(REACHED);
    if (hero.pos === LEADER) celebrate(hero.level);
  }
}

function celebrate(level: number): void {
  const name = kivra.DataMgr.getDataInst('Role').getRoleData()?.name ?? '';
  const content = Config('cardlevel')?.[level]?.describe;
  if (level % TITLE_LEVELS === 1) kivra.ViewMgr.showUI('card_knighthood_pop', null, 0, { data: { name, level } });
  else if (content) kivra.ViewMgr.showUI('login_story_sys', null, 0, { content });
}
