/*
 * Shows a text, then destroys its own node after two seconds, which a second call does not put
 * off.
 */
import { Component, type Label, register } from '../../engine';

const SECONDS = 2;

/** What a figure says in passing. */
export class entity_talk extends Component {
  txtDes!: Label;

  talkString(text: string, layer?: number): void {
    this.txtDes.string = text;
    if (layer !== undefined) this.node.zIndex = layer;
    this.scheduleOnce(() => this.node.destroy(), SECONDS);
  }
}

register(entity_talk);
