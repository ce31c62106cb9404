import type { Node } from '../../engine';

/** Layers of views, from back to front, each with its place in the order. */
const ORDER = {
  /** Idle stage and city. */
  scene_view: 991,
  /** Full screens. */
  ui_view: 992,
  pop_view: 993,
  /** Tips and the marquee. */
  info_view: 994,
  /** Animations over everything. */
  anim_view: 995,
  guide_view: 996,
  /** Keeps all touches from the layers behind it while it is shown. */
  maskPreNode: 997,
  /** Login views, connection pop, loading circle. */
  load_view: 998,
  /** Sees every touch and lets it pass. */
  click_node: 999,
};

export type LayerName = keyof typeof ORDER;
export type Layers = Record<LayerName, Node>;

/** Asks for the back of the ui layer. */
export const BEHIND = -999;

const BY_NAME: readonly (readonly [part: string, layer: LayerName])[] = [
  ['login', 'load_view'],
  ['pop', 'pop_view'],
  ['_tips', 'info_view'],
  ['_anim', 'anim_view'],
  ['_scene', 'scene_view'],
];

/** The layer that a view belongs to; mostly its name says it. */
export function layerOf(name: string, z: number, toLoadLayer?: boolean, toUiLayer?: boolean): LayerName {
  if (z === BEHIND) return 'ui_view';
  if (name === 'main_task_change_sys') return 'guide_view';
  if (toUiLayer) return 'ui_view';
  if (toLoadLayer) return 'load_view';
  return BY_NAME.find(([part]) => name.includes(part))?.[1] ?? 'ui_view';
}

/** Finds the layers below their common node and puts them in order. */
export function bindLayers(holder: Node): Layers {
  const layers = {} as Layers;
  for (const [name, z] of Object.entries(ORDER)) {
    const layer = holder.find(name, 1) as Node;
    layer.setSize(WinSize.width, WinSize.height);
    layer.zIndex = z;
    layers[name as LayerName] = layer;
  }
  return layers;
}
