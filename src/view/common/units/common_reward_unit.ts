import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { cloneNode, Label, type Node, RichText, register } from '../../../engine';
import { setItemRichtext } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';

interface Reward {
  id: number;
  /** A text when it was made short. */
  count: number | string;
}

/** Seconds between two lines. */
const GAP = 0.1;

/** A line for each reward; one after the other is filled. */
export class common_reward_unit extends BaseComponent {
  /** Copied for each line. */
  ndReward!: Node;
  content!: Node;
  size = 24;

  override onLoad(): void {
    this.ndReward.active = false;
  }

  setSize(size: number): void {
    this.size = size;
  }

  initData(_index: number, rewards: readonly Reward[]): void {
    this.setData(rewards);
  }

  setData(rewards: readonly Reward[]): void {
    // the lines of another list may still be on their way
    this.clearAllDelayFunc();
    this.content.children.slice(rewards.length).forEach(hide);
    rewards.forEach((reward, place) => {
      if (place) this.delayFunction(() => this.fill(place, reward), place * GAP);
      else this.fill(place, reward);
    });
  }

  private fill(place: number, { id, count }: Reward): void {
    const line = this.content.children[place] ?? cloneNode(this.ndReward);
    if (!line.parent) this.content.addChild(line);
    line.active = true;
    const [name] = line.getComponentsInChildren(RichText);
    const [number] = line.getComponentsInChildren(Label);
    name.string = setItemRichtext(id, name);
    number.string = countText(typeof count === 'number' ? formatNumToBig(count) : count);
    name.fontSize = number.fontSize = this.size;
  }
}

function hide(line: Node): void {
  line.active = false;
}

register(common_reward_unit);
