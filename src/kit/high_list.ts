import { ScrollView } from '../core/list/scroll_view';
import { Component, engine, register, scene } from '../engine';
import { DESIGN } from '../global/limits';

/** A list that is as high as its rows, up to some height: a high window lets it show more of them. */
export class high_list extends Component {
  /** The most that it takes of a usual window. */
  height = 0;

  override onLoad(): void {
    scene.on('size-changed', this.fit, this);
    this.fit();
  }

  override onDestroy(): void {
    scene.targetOff(this);
  }

  private fit(): void {
    const list = this.node.getComponent(ScrollView)!;
    list.maxLength = this.height + Math.max(0, WinSize.height - DESIGN.height);
    engine.needsArranging(list);
  }
}
register(high_list);
