import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { city_exercises_unit } from './city_exercises_unit';

const button = { width: 200, height: 82, right: 16, centerY: 2 };

export default prefab(city_exercises_unit, ui => (
  <node width={696} height={136}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <sprite bind={ui.spPicture} frame="drill-level-1" x={-272} y={2} />
    <label bind={ui.txtName} {...look.heading} left={152} centerY={26} />
    <label bind={ui.rtDetail} {...look.note} left={152} centerY={-22} />
    <TextButton node={ui.ndOneButton} text="一键历练" role="jade" {...button} click={ui.didClickOneFight} />
    <TextButton node={ui.ndButton} text="演武" {...button} click={ui.didClickFight} />
    <label bind={ui.rtNoOpen} {...look.note} fontSize={22} right={20} centerY={2} />
  </node>
));
