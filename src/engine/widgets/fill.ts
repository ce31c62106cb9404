import { Visual, watched } from './visual';

/** The node's rectangle in the node's colour. */
export class Fill extends Visual {
  /** Of its corners. */
  declare radius: number;

  static override readonly copied = watched<Fill>(Fill, { radius: 0 });
}
