import { Component, register } from '../../../engine';

/** The keys with which a number is typed. */
export class number_keys_unit extends Component {
  private heard: ((key: string) => void) | undefined;
  private okKey = '';

  /** Has the confirming key say "OK"; without it that key says nothing. */
  setOKBtnReturnOk(): void {
    this.okKey = 'OK';
  }

  /** Gets each key that is pressed: a digit, "C" or "OK". */
  setInPutNumberListener(heard: (key: string) => void): void {
    this.heard = heard;
  }

  didClickKey(_event: unknown, key: unknown): void {
    const said = key === 'OK' ? this.okKey : String(key);
    if (said) this.heard?.(said);
  }
}

register(number_keys_unit);
