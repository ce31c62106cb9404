import type { ButtonrwdRow } from '../../../../content/tables/main/guide.rows';
import { register } from '../../../engine';
import { opening_pop } from './opening_pop';

/** A building of the city has been finished. */
export class main_newbuild_pop extends opening_pop {
  protected readonly endScale = 0.3;

  protected giftOf({ id }: ButtonrwdRow): number {
    return id;
  }
}

register(main_newbuild_pop);
