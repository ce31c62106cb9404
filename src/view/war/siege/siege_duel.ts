/*
 * Plays one round of a siege as an animation. `play` sends both first teams on stage, then runs
 * one sequence on its own node: wait for the walk, show who has the edge, strike eight times, call
 * `done`. `teams` outlives a round, which is how `send` knows who may stay. The steps read `teams`
 * only when they run, so they reach the fighters that `send` has just put there.
 */
import type { CountryFight } from '../../../../content/made/messages';
import {
  Component,
  call,
  delay,
  fadeOut,
  frameByName,
  type Label,
  moveBy,
  moveTo,
  type Node,
  OPAQUE,
  parallel,
  register,
  repeat,
  type Sprite,
  sequence,
} from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { fight_bat_unit } from './fight_bat_unit';
import fighters from './fight_bat_unit.prefab';
import { Edge, edgeOf, type Siege } from './siege';

const TEXT = { edge: 1002687, even: 1002688 };
/** Where leaders fight, from the middle, and where new ones come from. */
const [PLACE, FAR] = [160, 620];
/** What a round is made of, in tenths of it. */
const [FADE, WALK, PAUSE, FIGHT] = [0.5, 2, 0.5, 7];
const STEPS = 8;
const LUNGE = 40;
const WORDS = { rise: 70, rising: 0.5, fading: 2 };

/** The first teams of both queues: they come, clash eight times, and lose what the round costs them. */
export class siege_duel extends Component {
  ndTeams!: Node;
  ndClash!: Node;
  /** Of the attacker and of the defender. */
  spWords!: Sprite[];
  txtWords!: Label[];
  /**
   * By side, 0 for the attacker and 1 for the defender, as in every pair of values here.
   */
  private teams: { unit: fight_bat_unit; key: string }[] = [];

  /** Shows a round in so many seconds. */
  play({ attack, defence, country, ohp, hp }: Siege, seconds: number, done: () => void): void {
    // Both queues need a first team, since its formation and its key are read without a check.
    const tenth = seconds / 10;
    // Drops what is left of a round still running, so neither its blows nor its `done` come into
    // the new one.
    this.node.stopAllActions();
    for (const [side, [team]] of [attack, defence].entries()) this.send(team, side, ohp[side], country[side], tenth);
    const edge = edgeOf(attack[0].military, defence[0].military);
    const clash = call(() => this.clash(edge));
    // The loss is spread evenly over the blows: from 9200 to 8000 it is 150 each time. In a round
    // of 10 seconds a blow takes 7 / 8 = 0.875 seconds.
    const step = this.blow(
      (FIGHT * tenth) / STEPS,
      hp.map((left, side) => (ohp[side] - left) / STEPS),
    );
    const end = call(() => {
      this.ndClash.active = false;
      done();
    });
    this.node.runAction(sequence(delay((FADE + WALK) * tenth), clash, delay(PAUSE * tenth), repeat(step, STEPS), end));
  }

  /** Whoever has won the last round stays. */
  private send(team: CountryFight.SiegeTeam, side: number, hp: number, country: number, tenth: number): void {
    // Soldiers have no role id, so `uid` and formation tell them apart, as in `soldiers-20009-1`.
    const key = `${team.player?.info?.[0] ?? 'soldiers'}-${team.uid}-${team.military}`;
    const last = this.teams[side];
    // A beaten unit is replaced even when the next one has the same key, as soldiers may.
    if (last?.key === key && !last.unit.isBeaten) {
      last.unit.setHp(hp);
      return;
    }
    last?.unit.node.runAction(
      sequence(
        fadeOut(FADE * tenth),
        call(node => node.destroy()),
      ),
    );
    const node = fighters.instantiate();
    const unit = node.getComponent(fight_bat_unit)!;
    // The attacker comes from the left, from -620 to -160, the defender from the right.
    const direction = side ? 1 : -1;
    node.setPosition(direction * FAR, 0);
    this.ndTeams.addChild(node);
    unit.setData(team, side, hp, country);
    unit.walk(true);
    const arrive = call(() => unit.walk(false));
    // Waits until the one before has faded, and arrives just when `play` shows the words.
    node.runAction(sequence(delay(FADE * tenth), moveTo(WALK * tenth, direction * PLACE, 0), arrive));
    this.teams[side] = { unit, key };
  }

  private clash(edge: Edge): void {
    this.ndClash.active = true;
    // Only the side with the edge gets its word; when it is even, both do.
    const isSeen = [edge !== Edge.Defender, edge !== Edge.Attacker];
    for (const [side, sprite] of this.spWords.entries()) {
      const { node } = sprite;
      const word = node.parent!;
      word.active = isSeen[side];
      sprite.spriteFrame = frameByName(edge ? 'war-word-edge' : 'war-word-even');
      this.txtWords[side].string = i18n(edge ? TEXT.edge : TEXT.even);
      // The last round left the word faded and lifted, so it starts over from the bottom in full.
      word.stopAllActions();
      word.opacity = OPAQUE;
      word.y = 0;
      word.runAction(parallel(moveBy(WORDS.rising, 0, WORDS.rise), fadeOut(WORDS.fading)));
    }
  }

  private blow(seconds: number, losses: readonly number[]) {
    const third = seconds / 3;
    const all = (act: (unit: fight_bat_unit, side: number) => void) =>
      call(() => {
        for (const [side, { unit }] of this.teams.entries()) act(unit, side);
      });
    const lunge = all((unit, side) => {
      const forth = side ? -LUNGE : LUNGE;
      unit.strike(true);
      unit.ndGroup.runAction(sequence(moveBy(third, forth, 0), delay(third), moveBy(third, -forth, 0)));
    });
    const hurt = all((unit, side) => unit.bloodChange(losses[side]));
    // The loss shows after two thirds, when the units start back. The last third fills up the
    // blow, so that the next lunge begins from the old place.
    return sequence(lunge, delay(2 * third), hurt, delay(third));
  }
}

register(siege_duel);
