import { Config } from '../../mgrs/config';

/** Every animation that can be played by its id. */
export const effectIds = (): number[] => Object.keys(Config('animpath') ?? {}).map(Number);
