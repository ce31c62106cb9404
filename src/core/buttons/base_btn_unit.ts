import { type Component, register, type TouchEvent } from '../../engine';
import { CONTAINER } from '../../global/views';
import { BaseComponent } from '../component/base_component';

interface Click {
  /** Method of the owner. */
  func: string;
  /** Its first argument, in place of the unit's data. */
  args?: unknown;
}

interface ButtonData {
  /** Where the owner stands: its view, then nodes below it, with slashes between. */
  jspath: string;
  click: Click;
}

type Handler = (event: TouchEvent) => void;

/** A row or unit whose click is answered by a method that its data name. */
export class BaseBtnUnit extends BaseComponent {
  protected data: ButtonData | undefined;
  private owner: Component | null = null;
  private handler: Handler | undefined;

  setData(data: ButtonData | undefined): void {
    if (!data) return;
    this.data = data;
    this.setClick(data.jspath, data.click);
  }

  setClick(path: string, click: Click): void {
    this.setJsPath(path);
    this.setJsClick(click);
  }

  setJsPath(path: string): void {
    this.owner = this.getParJs(path);
  }

  setJsClick(click: Click): void {
    this.handler = this.getJsCall(this.owner, click, this.data);
  }

  onClick(event: TouchEvent): void {
    this.handler?.(event);
  }

  /** The script at a path; a page of the tabbed container answers for itself. */
  getParJs(path: string): Component | null {
    const script = path ? kivra.ViewMgr.getScriptFromPath(path) : null;
    if (script?.node.name !== CONTAINER) return script;
    return this.seekNodeByName(script.node, path)?.getComponent(path) ?? null;
  }

  getJsCall(owner: Component | null, click: Click, data?: unknown): Handler | undefined {
    const method = click?.func && (owner as unknown as Record<string, (...args: unknown[]) => void>)?.[click.func];
    if (!method) return undefined;
    const first = click.args ?? data;
    return event => ((first ?? undefined) === undefined ? method.call(owner, event) : method.call(owner, first, event));
  }

  getCall(path: string, click: Click, data?: unknown): Handler | undefined {
    return this.getJsCall(this.getParJs(path), click, data);
  }
}

register(BaseBtnUnit);
