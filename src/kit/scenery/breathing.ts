import { Component, register } from '../../engine';
import { breathe } from './breathe';

/** Has a figure breathe as long as it stands there. */
export class breathing extends Component {
  /** Seconds before the first breath: people side by side do not breathe as one. */
  after = 0;

  override onLoad(): void {
    breathe(this.node, this.after);
  }
}

register(breathing);
