/*
 * Lays out the popup for views that extend tournament_stages and binds its parts to the fields
 * such a view fills. The group tabs stay inactive until the view reaches the last stage. It then
 * turns them on and moves the lists from 148 down to 230, because the tabs end at 146 + 72 = 218.
 * The lists themselves come in as children.
 */
import type { Holder, Members } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { PartBar } from '../../common/pages/part_bar';
import { BELOW, type tournament_stages } from './tournament_stages';

interface StagesProps extends Holder {
  ui: Members<tournament_stages>;
  title: string;
}

/** A popup with a tab for each stage of the tournament. Its lists fill what is left. */
export const Stages = ({ ui, title, children }: StagesProps) => (
  <Popup view={ui} title={title} height={1010}>
    <PartBar bind={ui.ndButton} width={546} top={64} centerX={0} />
    <node node={ui.ndButtonBig} width={546} height={72} top={146} centerX={0} active={false}>
      <TabBar
        bind={ui.groups}
        tabs={['天组', '地组', '人组']}
        kind="silk"
        width={546}
        left={0}
        top={0}
        choose={ui.didClickUpderTag}
      />
    </node>
    <node node={ui.ndLists} width={548} top={BELOW.stages} bottom={84} centerX={0}>
      {children}
    </node>
    <label bind={ui.txtTips} bottom={42} {...look.note} />
  </Popup>
);
