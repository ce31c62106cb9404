import { engine } from '../../engine';
import type { Res } from '../res';

/** Gets what was loaded, or null. */
export type Loaded<T> = (clip: T | null, path: string) => void;

/** The files of one try to load an animation. Those that arrive after they were given back go at once. */
class Files {
  private readonly held: string[] = [];
  private isOver = false;

  constructor(private readonly res: Pick<Res, 'load' | 'release'>) {}

  load<T>(address: string): Promise<T> {
    return new Promise((resolve, reject) => {
      this.res.load<T>(address, (error, content) => {
        if (error || !content) {
          reject(error);
          return;
        }
        if (this.isOver) this.res.release(address);
        else this.held.push(address);
        resolve(content);
      });
    });
  }

  release(): void {
    this.isOver = true;
    this.res.release(this.held.splice(0));
  }
}

export type { Files };

/** Loads an animation once for all who ask, and keeps it until it is released. */
export abstract class BaseAnimData<T> {
  clip: T | null = null;

  private path = '';
  private waiting: Loaded<T>[] = [];
  private files: Files | undefined;

  constructor(private readonly res: Pick<Res, 'load' | 'release'>) {}

  /** Fetches what belongs to a path (below the content server's address) and makes the animation of it. */
  protected abstract make(path: string, files: Files): Promise<T>;

  load(path: string, callback: Loaded<T>): void {
    this.path = path;
    this.waiting.push(callback);
    if (this.files) return;
    const files = new Files(this.res);
    this.files = files;
    this.make(path, files).then(
      clip => {
        if (this.files === files) this.clip = clip;
        this.callback(this.clip);
      },
      error => this.error(error),
    );
  }

  release(): void {
    this.clip = null;
    this.files?.release();
    this.files = undefined;
  }

  /** Answers all who wait, the last first. */
  private callback(clip: T | null): void {
    const { waiting, path } = this;
    this.waiting = [];
    this.path = '';
    for (const each of waiting.reverse()) engine.attempt(() => each(clip, path), `who loaded ${path}`);
  }

  private error(error: unknown): void {
    console.warn(error);
    this.release();
    this.callback(null);
  }
}
