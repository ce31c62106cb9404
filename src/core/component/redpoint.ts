import { Component, type Label, type Node, register } from '../../engine';
import { VexaNumber } from '../texts/vexa_number';

type Value = number | boolean | undefined;

/** There is room for two digits. */
const MOST = 99;

/** Shows a badge while something calls for the player: its key says what. */
export class RedPoint extends Component {
  static override readonly copied = ['rpKey', 'rpNode', 'rpNumber', 'rpVexaNumber', 'alwaysShowRed'];

  /** Which badge it shows; 0: none. */
  rpKey = 0;
  rpNode: Node | undefined;
  /** Shows counts above 1. */
  rpNumber: Label | VexaNumber | undefined;
  /** Shows every count, 0 and 1 too. */
  rpVexaNumber: VexaNumber | undefined;
  /** The badge stays, whatever the value. */
  alwaysShowRed = false;
  callfunc: ((value: Value) => void) | undefined;

  /** What it listens to. The key may have changed since. */
  private listening: { key: number; id?: number } | undefined;

  override onLoad(): void {
    this.initRpKey();
  }

  setRPKey(key: number): void {
    this.rpKey = Math.floor(key);
    this.initRpKey();
  }

  setRPNode(node: Node): void {
    this.rpNode = node;
  }

  setRPCallfunc(callback: (value: Value) => void): void {
    this.callfunc = callback;
  }

  initRpKey(): void {
    const { rpKey } = this;
    if (this.listening?.key === rpKey) return;
    this.removeRPListener();
    this.listening = { key: rpKey };
    if (rpKey > 0) {
      this.listening.id = kivra.RPMgr.addRPListener(rpKey, (key, value) => this.setRPData(key, value));
      this.getAndSetRPData();
    } else {
      this.show(undefined);
    }
  }

  removeRPListener(): void {
    if (this.listening) kivra.RPMgr.removeRPListener(this.listening.key, this.listening.id);
    this.listening = undefined;
  }

  getAndSetRPData(): void {
    this.setRPData(this.rpKey, kivra.RPMgr.getRPData(this.rpKey));
  }

  setRPData(key: number, value: Value): void {
    if (!this.rpKey || key !== this.rpKey) return;
    this.callfunc?.(value);
    this.show(value);
  }

  private show(value: Value): void {
    if (this.rpNode) this.rpNode.active = this.alwaysShowRed || !!value;
    const count = typeof value === 'number' ? Math.min(value, MOST) : -1;
    this.showNumber(count > 1 ? String(count) : '');
    this.rpVexaNumber?.setNumber(count >= 0 ? count : '');
  }

  private showNumber(text: string): void {
    if (this.rpNumber instanceof VexaNumber) this.rpNumber.number = text;
    else if (this.rpNumber) this.rpNumber.string = text;
  }

  override onDestroy(): void {
    this.removeRPListener();
  }
}

register(RedPoint);
