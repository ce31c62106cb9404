import { Component } from './component';
import {
  type Children,
  type ComponentType,
  flatten,
  type Holder,
  type NodeProps,
  type Settings,
  type WidgetProps,
} from './prefab/element';
import type { Button } from './widgets/button';
import type { Edit } from './widgets/edit';
import type { Fill } from './widgets/fill';
import type { Label } from './widgets/label';
import type { Layout } from './widgets/layout';
import type { Mask } from './widgets/mask';
import type { RichText } from './widgets/rich_text';
import type { Scroll } from './widgets/scroll';
import type { Sprite } from './widgets/sprite';

// JSX of prefabs. Lower-case tags are nodes with a widget, component classes go onto the node they stand in,
// plain functions are pieces made of both.

type Piece = (props: never) => Children;

export function jsx(type: string | ComponentType | Piece, { children, ...props }: Holder): Children {
  if (typeof type === 'string' || isComponent(type)) return { type, props, children: flatten(children) };
  return type({ ...props, children } as never);
}

export { jsx as jsxDEV, jsx as jsxs };

export const Fragment = ({ children }: Holder): Children => children;

function isComponent(type: ComponentType | Piece): type is ComponentType {
  return type.prototype instanceof Component;
}

export declare namespace JSX {
  type Element = Children;
  type ElementType = keyof IntrinsicElements | ComponentType | Piece;
  type LibraryManagedAttributes<C, P> = C extends (new () => infer T extends Component) ? Settings<T> : P;
  interface ElementChildrenAttribute {
    children: unknown;
  }
  interface IntrinsicElements {
    node: NodeProps & Holder;
    sprite: WidgetProps<Sprite> & Holder;
    label: WidgetProps<Label> & Holder;
    rich: WidgetProps<RichText> & Holder;
    /** `as`: a kind of button of its own. */
    button: WidgetProps<Button> & Holder & { as?: ComponentType<Button> };
    layout: WidgetProps<Layout> & Holder;
    mask: WidgetProps<Mask> & Holder;
    fill: WidgetProps<Fill> & Holder;
    edit: WidgetProps<Edit> & Holder;
    /** Its first child is what scrolls. */
    scroll: WidgetProps<Scroll> & Holder;
  }
}
