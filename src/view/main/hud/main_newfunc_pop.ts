import type { ButtonrwdRow } from '../../../../content/tables/main/guide.rows';
import { register } from '../../../engine';
import { opening_pop } from './opening_pop';

/** A function has opened. */
export class main_newfunc_pop extends opening_pop {
  protected readonly endScale = 1;

  protected giftOf({ reward = 0 }: ButtonrwdRow): number {
    return reward;
  }
}

register(main_newfunc_pop);
