import { addPrefabs } from '../core/prefabs';
import type { Prefab } from '../engine';

// Every prefab is a chunk of its own. Only the entry of the page imports this list: it changes with each of them.
addPrefabs(
  import.meta.glob<{ default: Prefab }>(['./*/*/*.prefab.tsx', '../app/*.prefab.tsx', '../entities/**/*.prefab.tsx']),
);
