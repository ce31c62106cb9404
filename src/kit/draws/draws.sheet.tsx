/*
 * Shows the parts of a draw screen with fixed data: a ring of prizes, the count towards a sure one
 * and the draw buttons. onLoad fills them once; after that a button calls draw with its number of
 * draws, which sends the light round.
 */
import { CURRENCY } from '../../../content/names';
import type { light_ring } from '../../core/carousel/light_ring';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import { Panel } from '../panel';
import { DrawButtons } from './buttons';
import type { draw_buttons } from './draw_buttons';
import type { prize_cell } from './prize_cell';
import { Prize, Ring } from './ring';
import { SureCount } from './sure';
import type { sure_count } from './sure_count';

/**
 * Clockwise from the upper left: the lower row is listed from right to left, so that the light
 * passes from place 3 at x 240 to place 4 right below it.
 */
const PLACES = [-240, -80, 80, 240].flatMap(x => [{ x, y: 90 }]).concat([240, 80, -80, -240].map(x => ({ x, y: -90 })));

export class draws_sheet extends Component {
  ring!: light_ring;
  prizes!: prize_cell[];
  buttons!: draw_buttons;
  counted!: sure_count;

  override onLoad(): void {
    for (const [place, prize] of this.prizes.entries()) prize.setData({ id: 1001 + place, count: 10 });
    this.buttons.setPrices({ id: CURRENCY.gold, count: 60 }, '相马令×10');
    this.ring.stopOn(2);
    this.counted.setCount(7, 10);
  }

  draw(times: number): void {
    // With eight prizes one draw asks for place 1 and ten for place 2, since 10 % 8 is 2; the
    // remainder keeps the place on the ring.
    this.ring.runTo(times % this.prizes.length, { laps: 3, tick: 0.05 }, () => {});
  }
}

export const title = '抽奖';

export default prefab(draws_sheet, ui => (
  <node {...full}>
    <Ring
      bind={ui.ring}
      slots={PLACES.map((_, place) => ui.prizes[place])}
      width={696}
      height={400}
      top={80}
      centerX={0}
    >
      {PLACES.map((place, index) => (
        <Prize bind={ui.prizes[index]} seat="lamp-slot" seatY={-17} size={76} named nameWidth={130} {...place} />
      ))}
    </Ring>
    <SureCount bind={ui.counted} size={92} top={770} centerX={0} />
    <Panel top={500} height={240} centerX={0}>
      <DrawButtons bind={ui.buttons} draw={ui.draw} />
    </Panel>
  </node>
));
