import { Component } from '../component';
import { TOUCHES } from '../input';

/** Takes the touches on its node without doing anything: what lies beneath does not get them. */
export class Block extends Component {
  override onEnable(): void {
    for (const type of TOUCHES) this.node.on(type, this.take, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
  }

  private take(): void {}
}
