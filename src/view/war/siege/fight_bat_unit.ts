/*
 * Shows one team of a siege and keeps its health. `setData` has to come first: it dresses the
 * leader and soldiers, turns the group to face the enemy and sets the starting health. After that
 * `walk` and `strike` change only the leader's act, while `bloodChange` lowers the health through
 * `setHp`, so the bar and `isBeaten` follow the same number.
 */
import type { CountryFight } from '../../../../content/made/messages';
import { WHOLE } from '../../../../content/rules/attributes';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { Act } from '../../../entities/acts';
import { characterOf } from '../../../helpers/things/figures';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { flagOf, isRaiders } from '../country/flags';
import { soldierOf } from '../country/soldiers';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';

const RAIDER = 'huangjin';

/** A team that fights in a siege: its leader, and soldiers in their formation. */
export class fight_bat_unit extends BaseComponent {
  /** Looks to the right, until it is turned round. */
  ndGroup!: Node;
  leader!: fight_litpeomove_unit;
  soldiers!: Sprite[];
  spSeal!: Sprite;
  /** What raiders leave behind. */
  spSpoils!: Sprite;
  txtName!: Label;
  health!: progress_bar;
  private hp = 0;

  /** `side` is 0 for an attacker and 1 for a defender, whose country is `country` where nobody leads the team. */
  setData({ uid, player, military }: CountryFight.SiegeTeam, side: number, hp: number, country: number): void {
    // The fifth entry of `info` is the country. The default steps in when there is no player or
    // the entry is undefined, so a team of soldiers takes the colours of the country passed in.
    const [, server = 0, sex, job, camp = country] = player?.info ?? [];
    const soldier = soldierOf(uid);
    this.txtName.string = player ? `S${server} ${player.name}` : (soldier?.name ?? '');
    this.leader.setModel(
      (player ? characterOf({ job, sex }, player.outfit) : Config('image')?.[soldier?.image ?? 0]?.model) ?? '',
    );
    this.spSeal.spriteFrame = frameByName(`war-seal-${isRaiders(camp) ? 'turban' : flagOf(camp)}`);
    const spoils = Config('vampire')?.[camp]?.itemID;
    this.spSpoils.node.active = !!spoils;
    if (spoils) this.autoSetItemSprite(this.spSpoils, spoils);
    // Only the group is flipped, so the name and the bar of a defender aren't mirrored.
    this.ndGroup.setScale(side ? -1 : 1, 1);
    this.health.setRole(side ? 'red' : 'jade');
    // Sorted by falling y, so that soldiers further back get the earlier sprites and are drawn
    // behind those in front: heights 10, 40, 25 become 40, 25, 10. The spread makes a copy, since
    // `sort` works in place and would reorder the shared table row.
    const places = [...(Config('formation')?.[military]?.pos ?? [])].sort(([, one], [, other]) => other - one);
    const look = isRaiders(camp) ? RAIDER : `soldier-${flagOf(camp)}`;
    for (const [place, sprite] of this.soldiers.entries()) {
      // A formation with fewer places than there are sprites leaves the rest at the centre of the
      // group.
      const [x, y] = places[place] ?? [0, 0];
      sprite.node.parent?.setPosition(x, y);
      this.autoSetSprite(sprite, `art/bookfigure/${look}`);
    }
    this.setHp(hp);
  }

  get isBeaten(): boolean {
    // Also true before `setData`, as the health starts at 0.
    return this.hp <= 0;
  }

  walk(isWalking: boolean): void {
    this.leader.act(isWalking ? Act.walk : Act.stand);
  }

  strike(isStriking: boolean): void {
    this.leader.act(isStriking ? Act.attack : Act.stand);
  }

  /** Of 10000. */
  setHp(hp: number): void {
    this.hp = hp;
    // The text is in whole hundredths, rounded down: 4550 reads 45/100, and a last 99 already
    // reads 0/100 though the team isn't beaten yet. Below zero the text stays at 0.
    this.health.setProgress(hp / WHOLE, `${Math.max(0, Math.floor(hp / 100))}/100`);
  }

  bloodChange(loss: number): void {
    this.setHp(this.hp - loss);
  }
}

register(fight_bat_unit);
