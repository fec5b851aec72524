/** Puts effects into a prop, where the game finds them by name. */
import type { ModelFile, NodeFile } from '../../../src/platform/files3d/write';
import { renumbered } from '../../films/making/SceneTree';

/** The model with these effects as children of one of the nodes in its root. */
export function withLights(model: ModelFile, nodeName: string, lights: Readonly<Record<string, ModelFile>>): ModelFile {
  const materials = [...(model.materials ?? [])];
  const effects = Object.entries(lights).map(([name, effect]): NodeFile => {
    const { children } = renumbered(effect.root, 0, materials.length);
    materials.push(...(effect.materials ?? []));
    return { name, children };
  });
  const children = model.root.children!.map((node) =>
    node.name === nodeName ? { ...node, children: [...(node.children ?? []), ...effects] } : node,
  );
  return { ...model, root: { ...model.root, children }, materials };
}
