/** Puts effects into a prop, where the game finds them by name. */
import type { ModelFile, NodeFile } from '../../../src/platform/files3d/write';

/** The model with these effects as children of one of the nodes in its root. */
export function withLights(model: ModelFile, nodeName: string, lights: Readonly<Record<string, ModelFile>>): ModelFile {
  const materials = [...(model.materials ?? [])];
  const effects = Object.entries(lights).map(([name, effect]): NodeFile => {
    const first = materials.length;
    materials.push(...(effect.materials ?? []));
    const swarms = effect.root.children!.map((swarm) => {
      const { particles, material } = swarm.particles!;
      return { ...swarm, particles: { particles, material: first + material } };
    });
    return { name, children: swarms };
  });
  const children = model.root.children!.map((node) =>
    node.name === nodeName ? { ...node, children: [...(node.children ?? []), ...effects] } : node,
  );
  return { ...model, root: { ...model.root, children }, materials };
}
