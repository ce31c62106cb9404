/*
 * Turns a view's name into a button; the label itself keeps the name that a click opens.
 */
import { Component, type Label, register } from '../../../engine';
import { openView } from './open_view';

/** Opens a view. */
export class kit_view_unit extends Component {
  lbName!: Label;

  initData(_index: number, name: string): void {
    this.lbName.string = name;
  }

  didClick(): void {
    openView(this.lbName.string);
  }
}

register(kit_view_unit);
