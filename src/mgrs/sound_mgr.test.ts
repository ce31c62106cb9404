/*
 * Plays music and effects through the sound manager with a fake speaker and loads that finish only
 * when a test says so. `answers` holds the loads under way, `heard` what is sounding and how loud,
 * and `released` the paths given back. `set` plays the server's part for the settings, and
 * `engine.step` moves time on. Together they let a test decide whether a sound arrives before or
 * after the settings, another request or a pause.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import '../global';
import { CountMgr } from '../core/countman';
import { engine, Node, Sound, scene, speaker, type Voice } from '../engine';
import { sound_mgr } from './sound_mgr';

const [STAGE, BATTLE, BUTTON] = [1001, 1002, 1003];
/**
 * Rows of type 9 loop and serve as music, the others as effects. The volume of 50 is why a sound
 * at full setting is heard at 0.5.
 */
const row = (TypeId: number, wedPath: string) => ({
  TypeId,
  wedPath,
  loop: TypeId === 9 ? 1 : 0,
  volumeAcquiescent: 50,
});
const table = { [STAGE]: row(9, 'stage'), [BATTLE]: row(9, 'battle'), [BUTTON]: row(1, 'button') };

let sounds: sound_mgr;
/** Answers the loads under way, by path. */
let answers: Record<string, (error: unknown, sound: Sound | null) => void>;
let released: string[];
/** What sounds, with its volume. */
let heard: Map<string, number>;

beforeEach(() => {
  answers = {};
  released = [];
  heard = new Map();
  const names = new Map<Sound, string>();
  vi.spyOn(speaker, 'play').mockImplementation((sound, volume = 1) => {
    // The speaker gets only the sound object, so its path is looked up in `names`, which is filled
    // when the load is answered.
    const name = names.get(sound)!;
    heard.set(name, volume);
    return {
      set volume(level: number) {
        heard.set(name, level);
      },
      stop: () => heard.delete(name),
    } as unknown as Voice;
  });
  const counts = new CountMgr();
  fakeKivra({
    CountMgr: counts,
    ResMgr: {
      loadWebRes(path: string, callback: (error: unknown, sound: Sound | null) => void) {
        answers[path] = (error, sound) => {
          // Removed before the callback runs, so that a load started from within it is not
          // deleted.
          delete answers[path];
          if (sound) names.set(sound, path);
          callback(error, sound);
        };
      },
      releaseWebRes: (path: string) => released.push(path),
    },
  });
  fakeTables({ sound: table });
  const node = new Node();
  scene.addChild(node);
  sounds = node.addComponent(sound_mgr);
  // Vitest runs the returned function after each test.
  return () => {
    node.destroy();
    counts.destroy();
    engine.step(0);
  };
});

const arrives = (path: string) => answers[path](null, new Sound(1));
const sounding = () => Object.fromEntries(heard);

/** The server keeps these settings from now on. */
function set(values: Record<number, number>): void {
  const list = Object.entries(values).map(([id, value]) => ({ id: Number(id), value }));
  // The list is offered both in the store and with the event, so it is found whichever of the two
  // is read.
  vi.spyOn(kivra.NewStore, 'getData').mockReturnValue({ list });
  kivra.NewStore.dispatchEvent('MsgSettingUpdate', { list });
}

it('is silent until the settings arrive, and while nobody sees the game', () => {
  sounds.playMusicByPath(STAGE);
  sounds.playMusicByPath(BUTTON);
  arrives('stage');
  // The music already plays, but at volume 0, until the settings come.
  expect(sounding()).toEqual({ stage: 0 });
  set({ 10: 1, 12: 50 });
  // Half of the row's own 50 percent: 0.5 × 0.5 = 0.25.
  expect(sounding()).toEqual({ stage: 0.25 });
  sounds.setAllMusicMute();
  expect(sounding()).toEqual({ stage: 0 });
  sounds.resumeAllMusic();
  expect(sounding()).toEqual({ stage: 0.25 });
});

it('plays the music that is wanted when it arrives', () => {
  set({ 10: 1 });
  sounds.playMusicByPath(STAGE);
  sounds.playMusicByPath(BATTLE);
  // Stage arrives after battle was requested, so it must not start.
  arrives('stage');
  expect(sounding()).toEqual({});
  arrives('battle');
  expect(sounding()).toEqual({ battle: 0.5 });
  // No load is answered here: the stage music is already there and replaces the battle music at
  // once.
  sounds.playMusicByPath(STAGE);
  expect(sounding()).toEqual({ stage: 0.5 });
  sounds.cleanBgAudio();
  expect(sounding()).toEqual({});
  sounds.playMusicByPath(STAGE);
  expect(sounding()).toEqual({ stage: 0.5 });
});

it('loads music again that could not be loaded', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  sounds.playMusicByPath(STAGE);
  answers.stage(new Error('gone'), null);
  sounds.playMusicByPath(STAGE);
  // Works only if the second request started a new load, since the failed one has left `answers`.
  arrives('stage');
  expect(sounding()).toHaveProperty('stage');
});

it.each([
  ['the switch', { 10: 1, 11: 0 }],
  ['no volume, whatever the switch says', { 10: 1, 11: 1, 12: 0 }],
])('music is off by %s, and comes back', (_by, off) => {
  set(off);
  sounds.playMusicByPath(STAGE);
  // Music that is switched off is not even loaded. Switching it on starts the load of what was
  // requested meanwhile.
  expect(answers).toEqual({});
  set({ 10: 1, 11: 1, 12: 100 });
  arrives('stage');
  expect(sounding()).toEqual({ stage: 0.5 });
  set(off);
  expect(sounding()).toEqual({});
});

it('plays effects beside the music, and lets go of a sound a minute after its end', () => {
  set({ 10: 1 });
  sounds.playMusicByPath(STAGE);
  arrives('stage');
  sounds.playMusicByPath(BUTTON);
  arrives('button');
  expect(sounding()).toEqual({ stage: 0.5, button: 0.5 });
  // After 55 seconds the effect is still kept; after 70 it is released, while the playing music
  // stays.
  for (let second = 0; second < 55; second++) engine.step(1);
  expect(released).toEqual([]);
  for (let second = 0; second < 15; second++) engine.step(1);
  expect(released).toEqual(['button']);

  sounds.playMusicByPath(BUTTON);
  arrives('button');
  // Setting 13 at 0 stops the effect that is sounding and leaves the music alone.
  set({ 10: 1, 13: 0 });
  expect(sounding()).toEqual({ stage: 0.5 });
  sounds.playMusicByPath(BUTTON);
  expect(sounding()).toEqual({ stage: 0.5 });
});

it('plays equal blows as one, and none that arrives late', () => {
  set({ 10: 1 });
  // Forgets the earlier calls but keeps the fake speaker's behaviour.
  const begun = vi.mocked(speaker.play).mockClear();
  sounds.playMusicByPath(BUTTON);
  // A whole second passes before the load is answered, too late for the effect to be played.
  engine.step(1);
  arrives('button');
  expect(begun).not.toHaveBeenCalled();
  for (let frame = 0; frame < 10; frame++) {
    sounds.playMusicByPath(BUTTON);
    engine.step(0.01);
  }
  // Ten requests, 0.01 seconds apart, start the sound only twice.
  expect(begun).toHaveBeenCalledTimes(2);
});
