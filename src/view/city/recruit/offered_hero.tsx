/*
 * Lays out an offer: the hero in his alcove, an optional note, and the price button at the bottom.
 * A press on the alcove and one on the price go to different handlers of `ui`.
 */
import type { Members } from '../../../engine';
import { PriceButton } from '../../../kit/offers/price';
import { look } from '../../../kit/text';
import type { city_tanklit_unit } from './city_tanklit_unit';
import { Alcove } from './hero_stands';

interface OfferedHeroProps {
  ui: Members<city_tanklit_unit>;
  /** Below the name. */
  note?: string;
}

/**
 * Height without a note. With one the frame grows to 294 + 34 = 328, which keeps the price button,
 * fixed to the bottom, clear of the note.
 */
const HEIGHT = 294;
const NOTE = 34;

/** A hero over his price. */
export const OfferedHero = ({ ui, note }: OfferedHeroProps) => (
  <node frame="row" width={216} height={note ? HEIGHT + NOTE : HEIGHT}>
    <button top={8} centerX={0} width={198} height={206} click={ui.didClickTank}>
      <Alcove bind={ui.hero} size={0.87} top={0} left={0} width={198} height={170} />
    </button>
    {note !== undefined && <label top={214} centerX={0} {...look.note} fontSize={22} string={note} />}
    <PriceButton bind={ui.price} bottom={9} centerX={0} click={ui.didClickExchange} />
  </node>
);
