import { VIEW } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { row_grid } from '../../../kit/row_grid';
import { CHANNELS, WORLD } from '../../social/chat/chat_channels';
import type { fight_chat_unit } from './fight_chat_unit';

/** Tells what was said last in one part of the chat, and leads there. */
export class chat_bar extends BaseComponent {
  ndChat!: Node;
  ndSilence!: Node;
  lines!: row_grid<fight_chat_unit>;
  /** A key of `CHANNELS`. */
  part = WORLD;
  /** So many lines are told. */
  most = 1;

  override onLoad(): void {
    this.ndChat.on('click', () => openDesignatedUI(VIEW.chat, { underId: this.part }), this);
    this.followState(() => this.show(), 'MsgWorldChatUpdate');
    this.show();
  }

  private show(): void {
    const said = kivra.DataMgr.getDataInst('Chat').getChatData(CHANNELS[this.part].tab);
    this.lines.showItem(said.slice(-this.most));
    this.ndSilence.active = !said.length;
  }
}

register(chat_bar);
