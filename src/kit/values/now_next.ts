import { Component, type Node, register } from '../../engine';
import { attributeTexts, type Entry } from '../../helpers/things/attributes';
import { type Attribute, type attribute_list, risen } from './attribute_list';

/** What something gives now, and beside it what its next step will give. */
export class now_next extends Component {
  /** All that is gone after the last step. */
  ndNext!: Node;
  /** Stands in its place then. */
  ndTop!: Node;
  now!: attribute_list;
  next!: attribute_list;

  setStep(now: readonly Attribute[], next?: readonly Attribute[]): void {
    this.now.setAttributes(now);
    this.next.setAttributes(risen(now, next ?? []));
    this.ndNext.active = !!next;
    this.ndTop.active = !next;
  }

  /** The same for attributes as tables write them: what is new counts from 0. `more` follows them in both columns. */
  setGains(
    now: readonly Entry[] = [],
    next?: readonly Entry[],
    more: readonly (readonly [now: Attribute, next: Attribute])[] = [],
  ) {
    const added = (next ?? []).filter(([id]) => !now.some(each => each[0] === id));
    const before = [...now, ...added.map(([id, , percent]) => [id, 0, percent] as const)];
    const texts = (entries: readonly Entry[]) => entries.map(entry => attributeTexts(entry));
    this.setStep(
      [...texts(before), ...more.map(([line]) => line)],
      next && [...texts(next), ...more.map(([, line]) => line)],
    );
  }
}

register(now_next);
