import type { BrushId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import type { XYZW } from '../../platform';
import type { CartoonMaterial } from '../materials/CartoonMaterial';
import type { PaintBrush } from './PaintBrush';
import type { PaintCavas } from './PaintCavas';
import { PaintReplay, picturesOf } from './PaintReplay';
import { type Channels, type Paint, type PaintSteps, scaled } from './paintCommands';

/** One step of a painting that can be repeated: the name of the step, then its values. */
export type PaintCommand = [step: string, ...values: (string | number | boolean | null | number[])[]];

type UV = readonly [u: number, v: number];
type StampRecord = [
  mask: string,
  uv: UV,
  brush: BrushId,
  target: string,
  base: string,
  slot: string,
  paint: Paint,
  flowRate: number,
  ...Channels,
];
type PictureRecord = [
  target: string,
  base: string,
  mask: string,
  paint: string,
  tilingOffset: XYZW,
  ...Channels,
  rotation: number,
  scale: number,
  slot: string,
];
const numbers = ({ x, y, z, w }: XYZW) => [x, y, z, w];

/** Records how something is painted, and paints it again. `PaintSteps` describes each step. */
export class PaintRecorder {
  commands: PaintCommand[] = [];
  /** The stamps since the canvases last changed, by their place. */
  private readonly frameDGMap = new Map<string, PaintCommand>();
  private replay: PaintReplay | null = null;

  private record<Name extends keyof PaintSteps>(name: Name, ...values: PaintSteps[Name]) {
    this.commands.push([name, ...values]);
  }

  recordCreateCavas(canvas: string, width: number, height: number) {
    this.record('CC', canvas, width, height);
  }
  recordResetBlack(canvas: string) {
    this.record('RB', canvas);
  }
  recordRestWhite(canvas: string) {
    this.record('RW', canvas);
  }
  recordRST(canvas: string, picture: string) {
    this.record('RST', canvas, picture);
  }
  /** @public For paintings that are stored. */
  recordFTP(canvas: string, scratch: string, channels: XYZW) {
    this.record('FTP', canvas, scratch, numbers(channels));
  }
  recordCTP(canvas: string, scratch: string, channels: XYZW) {
    this.record('CTP', canvas, scratch, numbers(channels));
  }
  /** @public For paintings that are stored. */
  recordDrawUv([u, v]: UV, brush: BrushId) {
    this.record('D', scaled(u), scaled(v), brush);
  }
  recordSwitchFrame(one: string, other: string) {
    this.record('SF', one, other);
    this.clearFrameDGMap();
  }
  /** @public For paintings that are stored. */
  recordSwitchCavas(canvas: string) {
    this.record('SC', canvas);
  }
  recordSetMaterialTexture(slot: string, canvas: string) {
    this.record('SET', slot, canvas);
  }
  /** @public For paintings that are stored. */
  recordCompound(paint: Paint, base: string, mask: string, ...channels: Channels) {
    this.record('DP', paint, base, mask, ...channels);
  }
  /** Lays a picture over a base, through a canvas. @public For paintings that are stored. */
  recordDC(...picture: PictureRecord) {
    this.recordPicture('DC', picture);
  }
  /** Like `recordDC`, with a picture as the mask. @public For paintings that are stored. */
  recordDC2(...picture: PictureRecord) {
    this.recordPicture('DC2', picture);
  }
  private recordPicture(name: 'DC' | 'DC2', picture: PictureRecord) {
    const [target, base, mask, paint, tilingOffset, ...others] = picture;
    this.record(name, target, base, mask, paint, numbers(tilingOffset), ...others);
  }

  /** Records a stamp of a colour or a print. */
  recordDG(...stamp: StampRecord) {
    this.recordStamp('DG', stamp);
  }
  /** Records a stamp whose paint is a canvas. */
  recordDG2(...stamp: StampRecord) {
    this.recordStamp('DG2', stamp);
  }
  /** A second stamp at the same place only makes the first one stronger. */
  private recordStamp(name: 'DG' | 'DG2', stamp: StampRecord) {
    const [mask, [u, v], brush, target, base, slot, paint, flowRate, ...channels] = stamp;
    const place = `${scaled(u)},${scaled(v)}`;
    const earlier = this.frameDGMap.get(place);
    if (earlier) {
      earlier[1] = Number(earlier[1]) + flowRate;
      return;
    }
    this.record(name, flowRate, mask, scaled(u), scaled(v), brush, target, base, paint, slot, ...channels);
    this.frameDGMap.set(place, this.commands.at(-1)!);
  }
  /** Forgets the places of earlier stamps, so that the next ones are recorded again. */
  clearFrameDGMap() {
    this.frameDGMap.clear();
  }

  /** The pictures that must load before the painting can be repeated. */
  collectAllTextureRes(): Set<string> {
    return picturesOf(this.commands);
  }
  /**
   * Repeats the painting, with two brushes that are in a scene. It takes many frames. Call `recover` afterwards. If the
   * owner is destroyed, the painting ends early, together with the material, and `done` is not called.
   */
  restore(
    brush: PaintBrush,
    stampBrush: PaintBrush,
    material: CartoonMaterial,
    owner: { readonly destroyed: boolean },
    done: Done,
  ) {
    this.replay = new PaintReplay(this.commands, brush, stampBrush, material);
    this.replay.start(owner, done);
  }
  /**
   * The canvas with that name, which is then not returned to the pool.
   * @public For code that keeps a canvas longer than its painting.
   */
  getCavasNotRevover(canvas: string): PaintCavas | null {
    return this.replay?.keep(canvas) ?? null;
  }
  /** Gives back all canvases that are not kept. Those that somebody shows end with the last of them. */
  recover() {
    this.replay?.recover();
  }
}
