import type { Chat } from '../../../content/made/messages';
import { Align, type Node, OPAQUE } from '../../engine';
import type { ScriptOf } from '../../global/view_names';
import { broadstStringHandler } from '../../helpers/texts/broadcasts';
import { Config } from '../../tables/config';
import type { view_mgr } from './view_mgr';

export type ChatPush = { msgList?: Chat.ChatLine[] };
export type Notice = Chat.ChatMsg & { itemId?: number };

/** Texts that everybody must see at once. */
const URGENT = [1001634, 1001635];
const FLOWERS = 1036718;
const FLOWERS_Z = 997;
const PAUSE = 1;

/** Notices that scroll across the top, one after the other. */
export class Marquee {
  private unit: ScriptOf<'broadcast_unit'> | undefined;
  private queue: Notice[] = [];
  private playing = 0;
  private isIdle = true;
  private isHidden = false;
  /** From the top of the window, until a view wants another place. */
  private height = -210;
  private readonly handled = new Set<Notice>();

  private isComing = false;

  constructor(private readonly views: view_mgr) {
    this.make();
  }

  /** A strip that cannot be loaded is asked for again with the next notice. */
  private make(): void {
    if (this.isComing) return;
    this.isComing = true;
    const made = (unit: ScriptOf<'broadcast_unit'>, node: Node) => {
      this.unit = unit;
      Object.assign(node.addComponent(Align), { centerX: 0 });
      node.y = this.height;
      node.active = false;
      this.views.getInfoView().addChild(node);
      // what came before the strip was there
      this.play();
    };
    kivra.EntityMgr.createUnitEntity('broadcast_unit', made, () => {
      this.isComing = false;
    });
  }

  show({ msgList = [] }: ChatPush): void {
    if (!Config('configvalue')) return;
    for (const { channel, msg } of msgList) {
      if (msg && NoticeChannels.includes(channel)) this.add(msg);
    }
    if (this.isIdle) this.play();
  }

  private add(notice: Notice): void {
    const id = Math.floor(notice.txtId);
    if (id === FLOWERS) this.showFlowers(notice);
    if (URGENT.includes(id)) this.clear();
    this.queue.push(notice);
  }

  private showFlowers(notice: Notice): void {
    notice.itemId = Number(notice.str?.[2]) || undefined;
    this.views.closeUI('friend_flower_anim');
    this.views.showUI('friend_flower_anim', null, FLOWERS_Z, notice, true);
  }

  private play(): void {
    const { unit, current } = this;
    if (!unit) {
      this.make();
      return;
    }
    if (!current) {
      this.clear();
      return;
    }
    this.isIdle = false;
    const text = broadstStringHandler(current, unit.rtText, true);
    const next = () => {
      this.playing++;
      this.play();
    };
    if (!text) {
      next();
      return;
    }
    unit.node.active = true;
    this.refresh();
    unit.scroll(text, () => {
      this.setVisible(false);
      unit.scheduleOnce(next, PAUSE);
    });
  }

  /** Forgets all notices, the one that scrolls too. */
  clear(): void {
    this.queue = [];
    this.playing = 0;
    this.isIdle = true;
    this.handled.clear();
    this.unit?.stop();
  }

  get current(): Notice | undefined {
    return this.queue[this.playing];
  }

  get notices(): readonly Notice[] {
    return this.queue;
  }

  // ---- places and sight

  moveTo(y: number): void {
    this.height = y || this.height;
    if (this.unit) this.unit.node.y = this.height;
  }

  forceHide(hidden: boolean): void {
    this.isHidden = hidden;
    this.refresh();
  }

  /** Hides the player's own notice, which the screen shows already. */
  hideOwn(): void {
    this.setVisible(this.current?.roleId !== RoleId);
  }

  private refresh(): void {
    this.setVisible(!this.isHidden && !!this.current);
  }

  private setVisible(visible: boolean): void {
    if (this.unit) this.unit.node.opacity = visible ? OPAQUE : 0;
  }

  // ---- notices that a screen has dealt with

  /** Those still to come, of some kinds, that nobody has dealt with. */
  unhandled(textIds: readonly string[]): Notice[] {
    const left = this.queue.slice(this.playing);
    return left.filter(notice => textIds.includes(String(notice.txtId)) && !this.handled.has(notice));
  }

  setHandled(notice: Notice): void {
    this.handled.add(notice);
  }
}
