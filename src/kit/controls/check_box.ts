import { Component, type Node, register } from '../../engine';

/** Something to be switched on and off. */
export class check_box extends Component {
  ndTick!: Node;
  /** Told of each change that the player makes. */
  changed: ((on: boolean) => void) | undefined;

  override onLoad(): void {
    this.node.on('click', () => {
      this.isOn = !this.isOn;
      this.changed?.(this.isOn);
    });
  }

  get isOn(): boolean {
    return this.ndTick.active;
  }
  set isOn(on: boolean) {
    this.ndTick.active = on;
  }
}

register(check_box);
