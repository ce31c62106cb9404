import type { Label, Members, Node, Slot } from '../../../engine';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import type { view_base } from '../../view_base';
import type { rule_list } from './rule_list';
import { RuleText } from './rule_text';

interface RuleWindowProps {
  view: Members<view_base>;
  title: Slot<Label>;
  rules: Slot<rule_list>;
  /** What stands below them, over far hills. */
  under: Slot<Node>;
  underLabel: Slot<Label>;
}

/** Rules in a popup that is as high as they are. */
export const RuleWindow = ({ view, title, rules, under, underLabel }: RuleWindowProps) => (
  <Popup view={view} title="规则说明" titleLabel={title} hills>
    <node height={6} />
    <RuleText bind={rules} />
    <node node={under} height={98}>
      <Heading label={underLabel} y={-30} />
    </node>
  </Popup>
);
