import { expect, test, vi } from 'vitest';
import { HOUR, SECOND } from '../../content/rules/time';
import { useWorld } from '../../test/world';
import { appointment } from './appointments';
import { happens, type Server } from './diary';

/** A time of China. */
const at = (text: string) => Date.parse(`${text}+08:00`);
const stage = useWorld();

let told: () => string[];
function tell({ realm }: Server, text: string): void {
  told = () => realm.disk.open<string[]>('told', () => []);
  const time = new Date(realm.clock.now() + 8 * HOUR * SECOND).toISOString();
  told().push(`${time.slice(8, 16)} ${text}`);
}

const wave = appointment('wave', (server, number) => {
  tell(server, `wave ${number}`);
  if (number < 3) wave.set(server, number + 1, server.realm.clock.seconds() + HOUR);
});
const fault = appointment('fault', server => {
  tell(server, 'nothing');
  throw new Error('as always');
});
happens({ at: [22 * HOUR], latest: 2, act: server => tell(server, 'evening') });
happens({
  at: [12 * HOUR],
  isDay: (day, { realm }) => day === realm.clock.day(at('2030-01-03T00:00')),
  act(server) {
    tell(server, 'festival');
    wave.set(server, 1, 0);
    fault.set(server, 1, 0);
  },
});
test('what was due happens once and in order, each at its own time, whoever was away', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const { clock } = stage.world;
  clock.set(at('2030-01-01T10:00'));
  await stage.startRole('史官');
  clock.set(at('2030-01-04T11:00'));
  await stage.restart();
  const happened = [
    '02T22:00 evening',
    '03T12:00 festival',
    '03T12:00 wave 1',
    '03T13:00 wave 2',
    '03T14:00 wave 3',
    '03T22:00 evening',
  ];
  expect(told()).toEqual(happened);
  expect(log).toHaveBeenCalledOnce();

  vi.useFakeTimers({ toFake: ['Date', 'performance', 'setInterval'] });
  await stage.restart();
  stage.world.clock.set(at('2030-01-04T22:00'));
  vi.advanceTimersByTime(60_000);
  expect(told()).toEqual([...happened, '04T22:00 evening']);
  // what has failed is tried again in another world
  expect(log).toHaveBeenCalledTimes(2);
});
