import type { Node } from '../engine';

/** Has somebody say something in passing, at a height over its node. Only the last words are seen. */
export function say(speaker: Node, text: string, height: number, layer?: number): void {
  kivra.EntityMgr.createUnitEntity('entity_talk', (talk, node) => {
    if (!speaker.isValid) {
      node.destroy();
      return;
    }
    speaker.find(node.name, 1)?.destroy();
    node.y = height;
    speaker.addChild(node, layer);
    talk.talkString(text, layer);
  });
}
