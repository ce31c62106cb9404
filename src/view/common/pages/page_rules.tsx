import { ref, type Source, use } from '../../../engine';
import { full } from '../../../kit/full';
import { RuleButton } from '../../../kit/window';
import type { PageSwitch } from '../../page_switch';
import { rules_of_page } from './rules_of_page';

/** The question mark in the title bar, while a page is shown that has rules to tell: its `didClickRule` does. */
export const PageRules = ({ pages }: { pages: Source<PageSwitch> }) => {
  const button = ref();
  return (
    <node {...full}>
      {use(rules_of_page, { pages, button })}
      <RuleButton node={button} />
    </node>
  );
};
