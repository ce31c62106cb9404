/*
 * Lists the tiers handed over on opening, whose cells write the picks to ConsumerChoose, and sends
 * these off once every tier is full. Closing without confirming leaves the picks there for next
 * time.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { view_base } from '../../view_base';
import type { consumer_choice3_unit, Tier } from './consumer_choice3_unit';

const TOO_FEW = 1002816;

/** The player picks what lies on the ring, so much of each tier. Picks are kept until they are confirmed. */
export class consumer_choice_pop extends view_base {
  svTiers!: ScrollView<consumer_choice3_unit>;
  private tiers: readonly Tier[] = [];

  override initData({ tiers }: { tiers: readonly Tier[] }): void {
    this.tiers = tiers;
  }

  override initWidget(): void {
    this.svTiers.showItem(this.tiers);
  }

  didClickSure(): void {
    // Besides holding back a short choice, this makes sure each tier has an entry to read below.
    if (!this.tiers.every(({ pos, count }) => ConsumerChoose[pos]?.length === count)) {
      tell(TOO_FEW);
      return;
    }
    // Places count from 0 here and from 1 in the request: places 0 and 3 of tier 2 become pos 1
    // and 4. The list has to be built before the picks are emptied.
    const list = this.tiers.flatMap(({ pos: quality }) =>
      ConsumerChoose[quality].map(place => ({ quality, pos: place + 1 })),
    );
    globalThis.ConsumerChoose = {};
    kivra.Net.request(Proto_MAP.Activity.MsgGetChoiceRwdReq, { list });
    this.close();
  }
}

register(consumer_choice_pop);
