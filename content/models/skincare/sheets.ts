/** Things that lie on the doll's face during skincare and are peeled off again, from her left to her right. */
import { Euler, Quaternion } from 'three';
import type { ClipFile, ModelFile, Track } from '../../../src/platform/files3d/write';
import { at, box, disc, down, each, filled, group, oval, path } from '../../art/svg';
import { SKULL, type Skeleton } from '../doll/bones';
import { fromHead, onFace } from '../doll/head';
import { modelOf } from '../file/model';
import type { Drawing } from '../file/pictures';
import { sheet } from '../shape/forms';
import { clamp, degrees, mix } from '../shape/numbers';
import { sheetPicture } from '../wardrobe/skincare';

/** In head heights. */
interface Sheet {
  readonly half: number;
  readonly bottom: number;
  readonly top: number;
  readonly joints: number;
}
const strip: Sheet = { half: 0.14, bottom: 0.205, top: 0.325, joints: 4 };
const mask: Sheet = { half: 0.4, bottom: 0.045, top: 0.8, joints: 7 };

/** A sheet is drawn after the marks and hairs that it covers. */
const OVER_MARKS = 3150;

const joint = (i: number) => `juan${i}`;

function sheetModel({ half, bottom, top, joints }: Sheet): ModelFile {
  const place = (x: number, y: number) => {
    const skin = onFace(x, y);
    return fromHead(x, y, skin.z + 0.012);
  };
  const skeleton: Skeleton = Object.fromEntries(
    Array.from({ length: joints }, (_, i) => {
      const x = mix(-half, half, i / joints);
      return [joint(i), { place: place(x, (bottom + top) / 2), parent: i ? joint(i - 1) : null }];
    }),
  );
  const shape = sheet((u, fall) => place(mix(-half, half, u), mix(top, bottom, fall)), {
    columns: joints * 6,
    rows: 24,
  });
  for (const corner of shape.corners) {
    const along = clamp(corner.u) * joints;
    const first = Math.min(joints - 1, Math.floor(along));
    const share = clamp((along - first) * 2 - 1);
    corner.bones =
      first < joints - 1
        ? [
            [joint(first), 1 - share],
            [joint(first + 1), share],
          ]
        : [[joint(first), 1]];
  }
  return modelOf({
    name: 'sheet',
    skeleton,
    origin: SKULL,
    animator: { layers: [{ name: '', default: 'peel', states: [{ name: 'peel', clip: peel(joints) }] }] },
    meshes: [
      {
        name: 'part',
        slots: [
          {
            shape,
            material: {
              type: 'unlit',
              // Nothing is painted on yet.
              texture: sheetPicture('empty'),
              mode: 'transparent',
              bothSides: true,
              renderQueue: OVER_MARKS,
            },
          },
        ],
      },
    ],
  });
}

/** The sheet rolls up: the last joint bends first. */
function peel(joints: number): ClipFile {
  const KEYS = 24;
  const times = Float32Array.from({ length: KEYS + 1 }, (_, i) => i / KEYS);
  const tracks = Array.from({ length: joints }, (_, i): Track => {
    const values = [...times].flatMap((time) => {
      const begun = clamp(time * (joints + 1.5) - (joints - 1 - i)) / 2;
      return new Quaternion().setFromEuler(new Euler(0, -degrees(i ? 130 : 95) * clamp(begun * 1.4), 0)).toArray();
    });
    const names = Array.from({ length: i + 1 }, (_, k) => joint(k));
    return { path: names, part: 'rotation', times, values: Float32Array.from(values) };
  });
  return { duration: 1, tracks };
}

export const sheetModels: Readonly<Record<string, () => ModelFile>> = {
  ty_heitou: () => sheetModel(strip),
  ty_mianmo: () => sheetModel(mask),
};

const layer = (width: number, height: number, body: string): Drawing => ({
  width,
  height,
  pixels: width,
  body,
  isLayer: true,
});

/** Smudges of chocolate on cheeks, chin and forehead. */
const smudges = [
  [250, 300, 46, 30],
  [-262, 250, 56, 34],
  [-120, 120, 34, 22],
  [140, 720, 52, 30],
  [-70, 760, 40, 24],
  [60, 90, 30, 18],
  [-300, 420, 34, 30],
  [330, 470, 36, 28],
] as const;
const dirt = each(smudges, ([x, y, rx, ry], i) =>
  at(
    x,
    -y,
    1,
    i * 40,
    oval(rx * 0.7, -ry * 0.5, rx * 0.5, ry * 0.55, { fill: '#c98a58', opacity: 0.85 }),
    oval(0, 0, rx * 0.92, ry * 0.92, { fill: down('#dda673', '#c27f4d'), opacity: 0.9 }),
    disc(-rx * 1.1, ry * 0.7, rx * 0.2, { fill: '#c98a58', opacity: 0.85 }),
    oval(-rx * 0.3, -ry * 0.36, rx * 0.3, ry * 0.2, { fill: '#fff3e2', opacity: 0.75 }),
  ),
);

const eye = (x: number) => oval(x, 272, 78, 76, { fill: '#000' });
const holes = eye(126) + eye(386) + oval(256, 434, 52, 30, { fill: '#000' });
const cut = `<mask id="holes">${filled(512, 512, '#fff')}${holes}</mask>`;
const sheetForm = 'M256,6 C420,6 500,110 500,236 C500,380 380,506 256,506 C132,506 12,380 12,236 C12,110 92,6 256,6Z';

export const sheetDrawings: Readonly<Record<string, Drawing>> = {
  empty: layer(16, 16, filled(16, 16, 'none')),
  strip: layer(
    192,
    96,
    box(6, 6, 180, 84, 34, { fill: down('#ffd9ea', '#ff9ec6'), stroke: '#f0609f', 'stroke-width': 6 }) +
      each([40, 76, 116, 152], (x, i) => disc(x, 40 + (i % 2) * 16, 6, { fill: '#ffffff' })),
  ),
  mask: layer(
    512,
    512,
    cut +
      group(
        { mask: 'url(#holes)' },
        path(sheetForm, { fill: down('#f4fffb', '#c8f4e4'), stroke: '#7fd8bc', 'stroke-width': 7 }),
        each(
          [
            [256, 90, 1],
            [76, 396, 0.7],
            [436, 396, 0.7],
          ],
          ([x, y, size]) =>
            at(
              x,
              y,
              size,
              0,
              each([0, 72, 144, 216, 288], (turn) =>
                oval(0, -17, 12, 15, { fill: '#ffc4de', transform: `rotate(${turn})` }),
              ) + disc(0, 0, 8, { fill: '#fff0a8' }),
            ),
        ),
      ),
  ),
  dirt: { width: 960, height: 960, pixels: 768, isLayer: true, body: `<svg viewBox="-480 -960 960 960">${dirt}</svg>` },
};
