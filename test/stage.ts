import { onTestFinished } from 'vitest';
import { type Component, engine, type Prefab, scene } from '../src/engine';

/** Puts what a prefab makes onto the stage until the test is over, a view with the data that opens it. */
export function onStage<Script extends Component>(prefab: Prefab<Script>, data?: unknown): Script {
  const node = prefab.instantiate();
  const script = node.getComponent(prefab.script)!;
  if (data !== undefined) (script as Script & { initData(data: unknown): void }).initData(data);
  scene.addChild(node);
  engine.step(0);
  onTestFinished(() => {
    scene.destroyAllChildren();
    engine.step(0);
  });
  return script;
}
