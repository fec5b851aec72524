/** For tests: small models, effects and animations, as files and as rows of the tables. */
import { type ClipFile, type NodeFile, setFiles, writeClip, writeModel } from '../platform/testing';
import '../core/pool/Pool';
import '../core/pool/PoolManager';
import { db } from '../data/tables/db';
import type { Configuration } from '../tables/registry';

export const triangle = {
  positions: Float32Array.of(0, 0, 0, 1, 0, 0, 0, 1, 0),
  normals: Float32Array.of(0, 0, 1, 0, 0, 1, 0, 0, 1),
  uvs: new Float32Array(6),
  indices: [Uint32Array.of(0, 1, 2)],
};
/** Two slots: one for skin, one for cloth. */
const materials = [
  { type: 'lit', name: 'skin' },
  { type: 'lit', name: 'cloth' },
] as const;

/** A mesh on these bones, given as paths from the root. */
export const skin = (name: string, ...bones: string[][]): NodeFile => ({
  name,
  mesh: { mesh: 0, materials: [0, 1] },
  bones,
});
const animator = { layers: [{ name: '', states: [] }] };
const sparks = {
  duration: 1,
  looping: true,
  rate: 60,
  startLifetime: [1, 1],
  startSize: [1, 1],
  shape: { type: 'point' },
} as const;

/** Lifts the node "Bip001" to 1. */
const lift = (duration: number): ClipFile => ({
  duration,
  tracks: [
    {
      path: ['Bip001'],
      part: 'position',
      times: Float32Array.of(0, duration),
      values: Float32Array.of(0, 0, 0, 0, 1, 0),
    },
  ],
});

/**
 * Creates the files and rows of models, each from the nodes below its root, and of clips, each from its length in
 * seconds. There is one effect, "1".
 */
export function makeModels(models: Record<string, NodeFile[]>, clips: Record<string, number> = {}) {
  const files: Record<string, Uint8Array> = {
    'effect/1.lh': writeModel({
      root: { name: 'effect', children: [{ name: 'sparks', particles: { particles: sparks, material: 0 } }] },
      materials: [{ type: 'particles' }],
    }),
  };
  for (const [id, children] of Object.entries(models)) {
    files[`model/${id}.lh`] = writeModel({ root: { name: id, animator, children }, meshes: [triangle], materials });
  }
  for (const [id, duration] of Object.entries(clips)) files[`clip/${id}.lani`] = writeClip(lift(duration));
  setFiles(files);
  const rows = <Row>(ids: string[], make: (id: string) => Row) => Object.fromEntries(ids.map((id) => [id, make(id)]));
  db.setAllDbs({
    effect_db: { '1': { id: '1', res: 'effect/1.lh' } },
    model_db: rows(Object.keys(models), (id) => ({ id, type: 0, resPath: `model/${id}.lh` })),
    // The table also contains a clip whose file is missing.
    animation_db: rows([...Object.keys(clips), 'lost'], (id) => ({ id, path: `clip/${id}.lani` })),
    material_data_db: {},
    part_type_db: {},
  } as unknown as Partial<Configuration>);
}
