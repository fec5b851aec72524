import type { MaterialFile } from '../../../src/platform/files3d/write';
import type { Shape } from '../shape/Shape';
import { modelOf } from './model';

type More = Omit<Parameters<typeof modelOf>[0], 'name' | 'meshes'>;

/** A model of one shape. `mesh` is the name of the node that shows it. */
export const modelOfShape = (name: string, mesh: string, shape: Shape, material: MaterialFile, more: More = {}) =>
  modelOf({ name, meshes: [{ name: mesh, slots: [{ shape, material }] }], ...more });
