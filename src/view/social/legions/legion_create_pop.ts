/*
 * Turns the popup for changing a name into one that founds a legion, by swapping the price setting
 * and the request.
 */
import { SETTING } from '../../../../content/names';
import { register } from '../../../engine';
import { showIsBoolHighItem } from '../../../helpers/things/prices';
import { common_changename_pop } from '../profile/common_changename_pop';

const QUESTION = 1003055;

/** Founds a legion with a name of the player's choice. */
export class legion_create_pop extends common_changename_pop {
  override _setData(): void {
    super._setData(SETTING.legionPrice);
  }

  override _requestChange(): void {
    const name = this.editName.string;
    // Handed on as a callback with the name already read; it closes the popup without waiting for
    // an answer.
    const found = () => {
      kivra.Net.request(Proto_MAP.Alliance.MsgNewAllianceReq, { name });
      this.close();
    };
    showIsBoolHighItem([{ id: this._costId, count: this._costCount }], found, QUESTION);
  }
}

register(legion_create_pop);
