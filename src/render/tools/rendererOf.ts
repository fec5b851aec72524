import { MeshRenderer, type Renderer, SkinnedMeshRenderer, type Sprite3D } from '../../platform';

/** The component that shows a mesh on this node, with or without bones. */
export const rendererOf = (node: Sprite3D): Renderer | null =>
  node.getComponent<Renderer>(SkinnedMeshRenderer) ?? node.getComponent(MeshRenderer);
