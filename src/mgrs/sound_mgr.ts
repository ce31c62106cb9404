import type { SoundRow } from '../../content/tables/common/basis.rows';
import { Timing } from '../core/component/timing';
import { engine, type Sound, speaker, type Voice } from '../engine';
import { Config } from '../tables/config';

const POOL = 'Sound';
/** Seconds that a sound stays in memory after it was last heard. */
const GRACE = 60;
const MUSIC = 9;
/** Seconds in which an effect is heard once: many equal blows would add up to a roar. */
const ONCE_IN = 0.07;
/** Seconds of loading after which an effect no longer fits what is seen. */
const TOO_LATE = 0.5;

/** Where the player's settings go, by their ids. */
const SETTINGS: Record<number, '_openVo' | '_bgOp' | '_bgVo' | '_efOp' | '_efVo'> = {
  10: '_openVo',
  11: '_bgOp',
  12: '_bgVo',
  13: '_efOp',
  15: '_efVo',
};

/** Plays music and effects by their ids in the table, as loud as the player wants them. */
export class sound_mgr extends Timing {
  /** Where a native shell keeps its sounds. */
  _resRoot = '';

  /** Any sound at all: silent until the settings arrive. */
  private _openVo = 0;
  private _bgOp = 1;
  /** Volumes are percentages. */
  private _bgVo = 100;
  private _efOp = 1;
  private _efVo = 100;
  private _muteSound = false;

  /** Loaded sounds by path; null while one is on its way. */
  private readonly _soundCache = new Map<string, Sound | null>();
  /** What sounds now, with its path. */
  private readonly playing = new Map<Voice, string>();
  /** Music that the screen wants, also while music is off. */
  private wantedId = 0;
  /** Music that plays, or will when it has loaded. */
  private _lastEventId = 0;
  private music: Voice | undefined;
  /** When each effect may begin again. */
  private readonly againAt = new Map<SoundRow, number>();

  override onLoad(): void {
    kivra.CountMgr.reg(POOL, paths => this.expiredSound(paths), GRACE);
    this.addStateLister(() => this.soundSetting(), 'MsgGetSettingListRsp');
    this.addStateLister(() => this.soundSetting(), 'MsgSettingUpdate');
  }

  /** Music goes on until other music is wanted; an effect plays once. */
  playMusicByPath(id: number): void {
    const row = this.getSoundCfg(id);
    if (!row || id === this._lastEventId) return;
    if (row.TypeId !== MUSIC) {
      this.playEffectMusic(row);
      return;
    }
    this.wantedId = id;
    if (this._bgOp) this.playBgMusic();
  }

  /** Silences the game while nobody sees it. */
  setAllMusicMute(): void {
    this._muteSound = true;
    this.updateMusic();
  }

  resumeAllMusic(): void {
    this._muteSound = false;
    this.updateMusic();
  }

  cleanBgAudio(): void {
    if (this.music) this.stop(this.music);
    this.music = undefined;
    this._lastEventId = 0;
  }

  /** Counts all effects as ended; what still sounds rings out. */
  cleanAllEffectMusic(): void {
    this.touchAllDelay();
  }

  // ---- settings

  private soundSetting(): void {
    const hadMusic = this._bgOp;
    for (const { id = 0, value = 0 } of kivra.NewStore.getData('settingInfo').list ?? []) {
      if (id in SETTINGS) this[SETTINGS[id]] = value;
    }
    if (this._bgVo <= 0) this._bgOp = 0;
    if (this._efVo <= 0) this._efOp = 0;
    if (!this._bgOp) this.cleanBgAudio();
    else if (!hadMusic && this.wantedId) this.playBgMusic();
    if (!this._efOp) this.cleanEffectAudio();
    this.updateMusic();
  }

  private updateMusic(): void {
    if (this.music) this.music.volume = this.volumeOf(this.getSoundCfg(this._lastEventId)!);
  }

  /** From 0 to 1. */
  private volumeOf({ TypeId, volumeAcquiescent = 0 }: SoundRow): number {
    const [isOn, volume] = TypeId === MUSIC ? [this._bgOp, this._bgVo] : [this._efOp, this._efVo];
    return this._openVo && isOn && !this._muteSound ? (volumeAcquiescent / 100) * (volume / 100) : 0;
  }

  // ---- playing

  private playBgMusic(): void {
    this.cleanBgAudio();
    const id = this.wantedId;
    const row = this.getSoundCfg(id)!;
    this._lastEventId = id;
    this.loadAudio(row, sound => {
      // the player may be in a battle by now, or back at the login screen
      if (id !== this._lastEventId) return;
      if (sound) this.music = this.play(sound, row);
      else this._lastEventId = 0;
    });
  }

  private playEffectMusic(row: SoundRow): void {
    const { time } = engine;
    if (!this.volumeOf(row) || time < (this.againAt.get(row) ?? 0)) return;
    this.againAt.set(row, time + ONCE_IN);
    this.loadAudio(row, sound => {
      if (!sound || !this.volumeOf(row) || engine.time - time > TOO_LATE) return;
      const voice = this.play(sound, row);
      if (!row.loop) this.delayFunction(() => this.playMusicFinish(voice), sound.seconds);
    });
  }

  private play(sound: Sound, row: SoundRow): Voice {
    const voice = speaker.play(sound, this.volumeOf(row), !!row.loop);
    this.playing.set(voice, row.wedPath!);
    kivra.CountMgr.add(POOL, row.wedPath!);
    return voice;
  }

  private cleanEffectAudio(): void {
    for (const voice of [...this.playing.keys()]) if (voice !== this.music) this.stop(voice);
  }

  private stop(voice: Voice): void {
    voice.stop();
    this.playMusicFinish(voice);
  }

  private playMusicFinish(voice: Voice): void {
    const path = this.playing.get(voice);
    if (path && this.playing.delete(voice)) kivra.CountMgr.reduce(POOL, path);
  }

  // ---- files

  private getSoundCfg(id: number): SoundRow | undefined {
    return Config('sound')?.[id];
  }

  /** A request for a sound that is on its way already is dropped: the first one is answered. */
  private loadAudio({ wedPath = '' }: SoundRow, callback: (sound: Sound | null) => void): void {
    const known = this._soundCache.get(wedPath);
    if (known) callback(known);
    if (this._soundCache.has(wedPath)) return;
    this._soundCache.set(wedPath, null);
    kivra.ResMgr.loadWebRes<Sound>(wedPath, (error, sound) => {
      if (sound) {
        this._soundCache.set(wedPath, sound);
        // it goes some time after its last use, also when it has none
        kivra.CountMgr.reduce(POOL, wedPath);
      } else {
        console.error(error);
        this._soundCache.delete(wedPath);
      }
      callback(sound);
    });
  }

  private expiredSound(paths: string[]): void {
    for (const path of paths) {
      this._soundCache.delete(path);
      kivra.ResMgr.releaseWebRes(path);
    }
  }
}
