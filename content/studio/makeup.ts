/** Pictures of makeup: a piece of a face that wears it, from the drawings of its layers. */
import type { Sharp } from 'sharp';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { filled, group } from '../art/svg';
import { white } from '../models/face/eyes';
import { type FaceLayer, type FaceLayerName, faceLayers, slotOf } from '../models/face/layers';
import { type Drawing, drawn } from '../models/file/pictures';
import { type Makeup, makeupParts } from '../models/wardrobe/makeup';
import type { Wear } from '../models/wardrobe/wear';

const FACE = 960;
const SKIN = '#ffe6d9';

type Look = 'open' | 'shut' | 'joy';
const LOOKS: readonly Look[] = ['open', 'shut', 'joy'];

interface View {
  /** The middle and the side of the piece, in the units of the face. */
  readonly x: number;
  readonly y: number;
  readonly side: number;
  readonly look?: Look;
  /** What else is on the face. */
  readonly with: readonly FaceLayerName[];
}
const eyes = ['white', 'iris', 'lashes'] as const;
const VIEWS: Readonly<Record<number, View>> = {
  [PART_TYPE.eyebrows]: { x: -206, y: 570, side: 240, with: eyes },
  [PART_TYPE.lashes]: { x: -224, y: 354, side: 304, look: 'shut', with: [] },
  [PART_TYPE.eyeShadow]: { x: -206, y: 400, side: 330, look: 'shut', with: ['lashes'] },
  [PART_TYPE.lenses]: { x: -196, y: 396, side: 216, with: ['white', 'lashes'] },
  [PART_TYPE.blush]: { x: -272, y: 286, side: 310, look: 'joy', with: ['lashes'] },
  [PART_TYPE.lips]: { x: 0, y: 162, side: 138, with: [] },
  [PART_TYPE.sticker]: { x: 284, y: 262, side: 310, look: 'joy', with: ['lashes'] },
};
/** Stickers that are not on the cheek. */
const STICKERS: Readonly<Record<string, Partial<View>>> = {
  moon: { x: 0, y: 650, side: 300, with: ['brows'] },
  cat: { x: 180, y: 270, side: 440, with: ['lashes', 'lips'] },
};

const onLayer = ({ views: [{ slot }] }: Makeup): FaceLayerName => faceLayers[slot]!.name;
/** What the doll wears when nothing else was chosen: the first of each kind. */
const usual = (name: FaceLayerName) =>
  name === 'white' ? white : makeupParts.find((makeup) => onLayer(makeup) === name)!.drawing;

export const isMakeup = (wear: Wear): wear is Makeup => 'drawing' in wear;

/** A layer on its place on the face. */
function layer(name: FaceLayerName, { width, height, body }: Drawing, look: Look): string {
  const { strips }: FaceLayer = faceLayers[slotOf(name)]!;
  const shown = strips.length === LOOKS.length ? LOOKS.indexOf(look) : 0;
  const above = strips.slice(0, shown).reduce((sum, { bottom, top }) => sum + top - bottom, 0);
  const { bottom, top } = strips[shown]!;
  const size = top - bottom;
  return (
    `<svg x="${-width / 2}" y="${-top}" width="${width}" height="${size}" viewBox="0 ${above} ${width} ${size}">` +
    `<svg width="${width}" height="${height}">${body}</svg></svg>`
  );
}

interface Piece extends Pick<View, 'x' | 'y' | 'side'> {
  readonly face: string;
}
/** The whole drawing, and which piece of it is shown. */
export function pieceOfFace(wear: Makeup): Piece {
  const view: View = { ...VIEWS[wear.type]!, ...(wear.type === PART_TYPE.sticker && STICKERS[wear.form]) };
  const { x, y, side, look = 'open', with: others } = view;
  const own = onLayer(wear);
  const names = faceLayers.map(({ name }) => name).filter((name) => name === own || others.includes(name));
  const layers = names.map((name) => layer(name, name === own ? wear.drawing : usual(name), look));
  // The whole face is drawn, because the renderer fails at clipped shapes beyond the edges.
  const face = filled(FACE, FACE, SKIN) + group({ transform: `translate(${FACE / 2} ${FACE})` }, ...layers);
  return { face, x, y, side };
}

export async function drawMakeup(wear: Makeup, size: number): Promise<Sharp> {
  const { face, x, y, side } = pieceOfFace(wear);
  const scale = size / side;
  const whole = await drawn({ width: FACE, height: FACE, pixels: Math.round(FACE * scale), body: face });
  const left = Math.round((FACE / 2 + x - side / 2) * scale);
  const top = Math.round((FACE - y - side / 2) * scale);
  return whole.extract({ left, top, width: size, height: size });
}
