import { Component, engine, input, register, type TouchEvent } from '../../engine';

const PRESSES = ['touch-start', 'touch-move'];
const RELEASES = ['touch-end', 'touch-cancel'];

/** One finger at a time: while it is down, nobody below this node hears of the others. */
export class Touches extends Component {
  private _touchID: number | null = null;
  private readonly forget = () => {
    this._touchID = null;
  };

  override onEnable(): void {
    for (const type of PRESSES) this.node.on(type, this.press, this, true);
    for (const type of RELEASES) this.node.on(type, this.release, this, true);
    engine.page.add('hide', this.forget, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    engine.page.removeOwner(this);
    this.forget();
  }

  private press(event: TouchEvent): void {
    // an end that never came must not lock the game
    if (this._touchID !== null && !input.isDown(this._touchID)) this.forget();
    this._touchID ??= event.touch.id;
    if (event.touch.id !== this._touchID) event.stopPropagation();
  }

  private release(event: TouchEvent): void {
    if (event.touch.id === this._touchID) this.forget();
  }
}

register(Touches);
