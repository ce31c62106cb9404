/*
 * Lays out the details of a treasure from top to bottom: picture and texts, effect, a line for
 * each level, the authority bar and two buttons. The handler fills what is bound, while the level
 * numbers are written here once.
 */
import { levelText } from '../../../../content/rules/terms';
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { palacekings_bookdetail_pop } from './palacekings_bookdetail_pop';
import { Pedestal } from './pedestal';
import { LEVELS } from './treasures';

/**
 * The well adds 14 to its lines, 7 above and 7 below. The line at place 2, for level 3, begins at
 * 7 + 2 * 49 = 105.
 */
const LINE = 49;
const BUTTON = { width: 256, height: 92 };

/**
 * levels and skills are bound by place from 0, so level 1 is at index 0; the handler counts the
 * same way. Both buttons hang in ndButtons, which lets the handler hide them together for a
 * treasure that is not owned.
 */
export default prefab(palacekings_bookdetail_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.lbName}>
    <Pedestal picture={ui.spItem} height={264}>
      <label bind={ui.lbFrom} left={244} top={22} {...look.accent} fontSize={26} />
      <label bind={ui.lbText} left={244} top={74} {...look.scene} lineHeight={38} width={276} overflow="resize" />
    </Pedestal>
    <node width={546} height={56}>
      <Heading label={ui.lbEffect} y={-4} />
    </node>
    <node frame="panel-well" width={546} height={LEVELS * LINE + 14}>
      {Array.from({ length: LEVELS }, (_, place) => (
        <node left={28} right={10} top={7 + LINE * place} height={LINE}>
          <label bind={ui.levels[place]} left={0} centerY={0} {...look.value} string={levelText(place + 1)} />
          <label bind={ui.skills[place]} left={82} centerY={0} {...look.value} />
        </node>
      ))}
    </node>
    <node width={546} height={94}>
      <label left={8} centerY={0} {...look.note} fontSize={28} bold string="君威" />
      <ProgressBar bind={ui.authority} role="gold" width={368} height={44} left={82} centerY={0} />
      <RuleButton size={76} right={4} top={9} click={ui.didClickRule} />
    </node>
    <node node={ui.ndButtons} width={546} height={110}>
      <TextButton role="jade" text="升级" left={4} centerY={2} {...BUTTON} click={ui.didClickRaise} />
      <TextButton role="red" text="使用" right={4} centerY={2} {...BUTTON} click={ui.didClickUse} />
    </node>
  </Popup>
));
