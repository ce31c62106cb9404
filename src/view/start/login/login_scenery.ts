import { Component, easeInOut, forever, moveBy, type Node, register, sequence } from '../../../engine';
import { breathe } from '../../../kit/scenery/breathe';

/** Size of the landscape. */
const PICTURE = { width: 720, height: 1280 };
/** Height of the ground's far edge, where the heroes stand, above the picture's lower edge. */
const GROUND = 338;
const SOFT = easeInOut(2);

/** The painted landscape with its heroes: fills any window, and is never quite still. */
export class login_scenery extends Component {
  ndScenery!: Node;
  ndHeroes!: Node;
  ndClouds!: Node[];
  ndCranes!: Node;

  override onLoad(): void {
    this.node.on('size-changed', this.fit, this);
    this.fit();
    this.ndClouds.forEach((cloud, i) => {
      const way = 60 + 30 * i;
      cloud.runAction(forever(sequence(moveBy(14 + 5 * i, way, 0, SOFT), moveBy(14 + 5 * i, -way, 0, SOFT))));
    });
    this.ndCranes.runAction(forever(sequence(moveBy(9, 70, 24, SOFT), moveBy(9, -70, -24, SOFT))));
    this.ndHeroes.children.forEach((hero, i) => {
      breathe(hero, 0.25 * i);
    });
  }

  /** The landscape covers the window; the heroes keep their size and stay on its ground. */
  private fit(): void {
    const { width, height } = this.node;
    const scale = Math.max(1, width / PICTURE.width, height / PICTURE.height);
    // where the picture is higher than the window, its ground stays where it belongs and the sky is cut
    const sunk = Math.min(GROUND * (scale - 1), PICTURE.height * scale - height);
    this.ndScenery.scale = scale;
    this.ndScenery.y = -sunk - height / 2;
    this.ndHeroes.y = GROUND * scale - sunk - height / 2;
  }
}

register(login_scenery);
