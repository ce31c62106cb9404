import type { ButtonrwdRow } from '../../../../content/tables/main/guide.rows';
import { type Label, register } from '../../../engine';
import { opening_pop } from './opening_pop';

/** A building of the city has been finished. */
export class main_newbuild_pop extends opening_pop {
  protected readonly endScale = 0.3;
  txtText!: Label;

  protected giftOf({ id }: ButtonrwdRow): number {
    return id;
  }

  protected override showRow({ text = '' }: ButtonrwdRow): void {
    this.txtText.string = text;
  }
}

register(main_newbuild_pop);
