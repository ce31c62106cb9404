import { Component, register } from '../../../engine';
import { festivalNow } from '../../../helpers/ways/festivals';

/** Hang over the streets, but not on the days of the dead. */
export class lantern_strings extends Component {
  override onLoad(): void {
    this.node.active = !festivalNow()?.isQuiet;
  }
}

register(lantern_strings);
