/*
 * Ties a button to the shown page: `update` keeps it active only while that page has a
 * `didClickRule`, which a click then calls.
 */
import { Component, type Node, register } from '../../../engine';
import type { PageSwitch } from '../../page_switch';

interface Page extends Component {
  didClickRule?(): void;
}

/** Leads to the rules of whichever page is shown. */
export class rules_of_page extends Component {
  pages!: PageSwitch;
  button!: Node;

  private get page(): Page | null {
    const { page } = this.pages;
    // Works only for pages whose node is named like their component.
    return page?.getComponent(page.name) ?? null;
  }

  override onLoad(): void {
    this.button.on('click', () => this.page?.didClickRule?.(), this);
  }

  override update(): void {
    this.button.active = !!this.page?.didClickRule;
  }
}

register(rules_of_page);
