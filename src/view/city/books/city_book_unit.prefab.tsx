/*
 * Draws one row for a book: name, gains and copies at the left, the buttons for level and rank at
 * the right. The price sits in one node with the rank button, so hiding ndConsume removes both.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { city_book_unit } from './city_book_unit';

/**
 * Shared by both buttons to keep them level: the right one covers 20 to 150 from the edge, the
 * left one starts at 160.
 */
const button = { width: 130, height: 76, bottom: 10 };

export default prefab(city_book_unit, ui => (
  <node frame="book-row" width={672} height={132}>
    <label
      bind={ui.txtName}
      left={82}
      top={14}
      width={420}
      height={36}
      overflow="shrink"
      {...look.value}
      fontSize={25}
    />
    <Attributes bind={ui.attributes} role="short" width={300} left={76} top={50} />
    <label bind={ui.txtCopies} x={112} y={36} {...look.note} fontSize={22} />
    <TextButton node={ui.ndUpLv} role="silk" text="研读" right={160} {...button} quick click={ui.didClickUpLv} />
    <node node={ui.ndConsume} right={20} top={0} bottom={0} width={130}>
      <Price bind={ui.price} size={32} top={6} centerX={0} />
      <TextButton role="jade" text="升阶" centerX={0} {...button} quick click={ui.didClickUpRank} />
    </node>
  </node>
));
