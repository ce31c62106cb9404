import { expect, it } from 'vitest';
import { fightIdle } from './idle_fight';

const unit = (side: number, pos: number, hp: number, attack: number) => ({
  side,
  pos,
  hp,
  maxHp: hp,
  attack,
  skillId: side * 10 + pos,
});

/** "round: attacker>target=hit points left". */
const tell = (rounds: ReturnType<typeof fightIdle>) =>
  rounds.flatMap(({ count, flowList = [] }) =>
    flowList.map(({ id, oriSidePos = [], tarSidePos = [] }) => {
      const [{ side, pos }] = oriSidePos;
      expect(id).toBe(side * 10 + pos);
      return `${count}: ${side}${pos}>${tarSidePos[0].side}${tarSidePos[0].pos}=${tarSidePos[0].value}`;
    }),
  );

it('goes by position, own side first, hits the front row before the back, and ends with the last of a side', () => {
  const own = [unit(1, 5, 9, 4), unit(1, 2, 100, 1)];
  const enemies = [unit(2, 4, 4, 10), unit(2, 2, 5, 3)];
  expect(tell(fightIdle(own, enemies))).toEqual([
    '1: 12>22=4',
    '1: 22>12=97',
    '1: 24>12=87',
    '1: 15>22=0',
    '2: 12>24=3',
    '2: 24>12=77',
    '2: 15>24=-1',
  ]);
});

it('has no rounds without enemies, and stops after twenty where nobody can hurt anybody', () => {
  expect(fightIdle([unit(1, 1, 5, 5)], [])).toEqual([]);
  expect(fightIdle([unit(1, 1, 5, 0)], [unit(2, 1, 5, -1)])).toHaveLength(20);
});
