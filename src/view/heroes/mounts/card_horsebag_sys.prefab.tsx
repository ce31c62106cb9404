import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Window } from '../../../kit/window';
import { card_horsebag_sys } from './card_horsebag_sys';
import { Info } from './info';
import { Steed } from './steed';

const BUTTON = { width: 296, height: 88 };

export default prefab(card_horsebag_sys, ui => (
  <Window view={ui} title="坐骑" titleLabel={ui.lbTitle}>
    <Steed bind={ui.scene} low top={10} />
    <Info bind={ui.info} bottom={142} />
    <layout node={ui.ndBoth} type="horizontal" spacingX={46} bottom={32} centerX={0}>
      <TextButton role="silk" text="分解" {...BUTTON} click={ui.didClickSmelt} />
      <TextButton text="重置" {...BUTTON} click={ui.didClickReborn} />
    </layout>
    <TextButton node={ui.ndSmelt} text="分解" {...BUTTON} bottom={32} click={ui.didClickSmelt} />
  </Window>
));
