import type { BrushId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { keepFresh } from '../../core/load/freshness';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { ResLoader } from '../../core/load/ResLoader';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import { type Texture, Vector4, type XY } from '../../platform';
import type { CartoonMaterial } from '../materials/CartoonMaterial';
import { PaintBrush, UNTILED } from './PaintBrush';
import { PaintCavas } from './PaintCavas';
import type { PaintCommand } from './PaintRecorder';
import { type Channels, flowOf, type Paint, type PaintSteps, type PicturePaint, pointOf } from './paintCommands';

type StepName = keyof PaintSteps;

const drawCommandCountFrame = 100_000;
/** Each of these steps takes a whole frame. */
const HEAVY_STEPS: ReadonlySet<string> = new Set<StepName>(['RB', 'RW', 'RST', 'FTP', 'CTP', 'DC', 'DC2']);
/** A series of these steps also takes one frame. */
const STAMPS: ReadonlySet<string> = new Set<StepName>(['DG', 'DG2']);

/** After this many stamps at one place no further one changes anything, because a pixel has only 255 levels. */
const MOST_STAMPS = 255;

/** The look of a colour or a print; colours do not change the alpha. */
function findPaint(id: number) {
  const color = db.get_paint_color_db_map()[id];
  const row = color ?? db.get_paint_print_db_map()[id];
  if (!row) return null;
  const channels: Channels = [true, true, true, !color];
  const tiling = row.tillingOffset ?? ('tillingOffset2' in row ? row.tillingOffset2 : undefined);
  return { url: row.paint, tiling: tiling ? new Vector4(...tiling) : UNTILED, channels };
}

/** The pictures that a step uses, directly or through a colour or print. */
function picturesIn([name, ...values]: PaintCommand): unknown[] {
  const urlOf = (paint: unknown) => typeof paint === 'number' && findPaint(paint)?.url;
  switch (name) {
    case 'RST':
      return [values[1]];
    case 'DC':
      return [values[3]];
    case 'DC2':
      return [values[2], values[3]];
    case 'DP':
      return [urlOf(values[0])];
    case 'DG':
      return [urlOf(values[7])];
    default:
      return [];
  }
}
export function picturesOf(commands: readonly PaintCommand[]): Set<string> {
  return new Set(commands.flatMap(picturesIn).filter((url) => typeof url === 'string'));
}

const findPicture = (url: string) => mgrRes.tryLoadRes(url, RES_TYPE.TEXTURE2D);

/** Plays the steps of a painting once. */
export class PaintReplay {
  private readonly cavasMap = new Map<string, PaintCavas | undefined>();
  private readonly notRecoverCavasMap = new Set<string>();
  /** Stamps that wait for the end of their series, by brush. */
  private uvGroup: Record<BrushId, XY[]> = {};
  /** The index of the next step. */
  private next = 0;

  constructor(
    private readonly commands: readonly PaintCommand[],
    private readonly brush: PaintBrush,
    private readonly stampBrush: PaintBrush,
    private readonly material: CartoonMaterial,
  ) {}

  /**
   * Loads all pictures, one per frame, then plays the steps. A picture that fails to load is left out. If the owner is
   * destroyed first, nobody will see what was painted.
   */
  start(owner: { readonly destroyed: boolean }, done: Done) {
    const urls = [...PaintBrush.pictures, ...picturesOf(this.commands)];
    // Nobody shows these pictures yet, so garbage collection would free them before they are used.
    const keep = () => {
      for (const url of urls) keepFresh(findPicture(url));
    };
    const keeping = Timer.callLoopFrame(1, keep, owner);
    const queue = new ResLoader();
    for (const url of urls) queue.addCall((next) => mgrRes.loadTexture2D(url, next));
    queue.setLoadingCallback((success) => {
      if (!success) return keeping.stop();
      const finish = () => {
        keeping.stop();
        done();
      };
      Timer.callLoopFrame(1, (timer) => {
        if (!owner.destroyed) return this.playFrame(timer, finish);
        timer.stop();
        this.material.destroy();
        this.recover();
      });
    });
    queue.loadAll();
  }

  private playFrame(timer: Timer, done: Done) {
    for (let count = 0; count < drawCommandCountFrame; count++) {
      const command = this.commands[this.next];
      if (!command) {
        timer.stop();
        done();
        return;
      }
      this.next += 1;
      if (this.play(command)) return;
    }
  }
  /** Plays one step, and returns whether that was enough for this frame. */
  private play([name, ...values]: PaintCommand): boolean {
    const step = this.steps[name as StepName] as ((...values: unknown[]) => void) | undefined;
    try {
      step?.(...values);
    } catch (error) {
      Logger.error('PaintRecorder.restore', name, error);
      return true;
    }
    return HEAVY_STEPS.has(name) || (STAMPS.has(name) && !this.isStampNext);
  }
  private get isStampNext() {
    return STAMPS.has(this.commands[this.next]?.[0] ?? '');
  }

  private readonly steps: { [Name in StepName]: (...values: PaintSteps[Name]) => void } = {
    CC: (name, width, height) => this.cavasMap.set(name, PaintCavas.createCavas(width, height)),
    RB: (name) => this.brush.reset(this.canvas(name)),
    RW: (name) => this.brush.resetWidthWhite(this.canvas(name)),
    RST: (name, url) => this.brush.resetWithTexture2d(this.canvas(name), this.picture(url, 'clamp')),
    FTP: (name, scratch, channels) =>
      this.brush.fillTexturePass(this.canvas(name), this.canvas(scratch), vector(channels)),
    CTP: (name, scratch, channels) =>
      this.brush.clearTexturePass(this.canvas(name), this.canvas(scratch), vector(channels)),
    D: (u, v, brush) => {
      this.brush.setbrush(brush);
      this.brush.draw(pointOf(u, v));
    },
    SF: (one, other) => {
      const canvas = this.cavasMap.get(one);
      this.cavasMap.set(one, this.cavasMap.get(other));
      this.cavasMap.set(other, canvas);
    },
    SC: (name) => {
      this.brush.curFlowRate = this.stampBrush.curFlowRate;
      this.brush.paintCavas = this.cavasMap.get(name) ?? null;
    },
    SET: (slot, name) => this.show(slot, this.cavasMap.get(name)),
    DP: (paint, base, mask, ...channels) => {
      const layers = this.layersOf(paint, base, mask, channels);
      if (this.brush.paintCavas) this.brush.drawWithPaint(this.brush.paintCavas, ...layers);
    },
    DG: (...stamp) => this.stamp(stamp),
    DG2: (...stamp) => this.stamp(stamp),
    DC: (target, base, mask, ...rest) => this.lay(target, base, this.canvas(mask), ...rest),
    DC2: (target, base, mask, ...rest) => this.lay(target, base, this.picture(mask, 'repeat'), ...rest),
  };

  /** The canvas with that name. If it is missing this throws, so that the step is left out. */
  private canvas(name: string): PaintCavas {
    const canvas = this.cavasMap.get(name);
    if (!canvas) throw new Error(`no canvas "${name}"`);
    return canvas;
  }
  private picture(url: string, wrap: 'clamp' | 'repeat'): Texture {
    const picture = findPicture(url);
    if (!picture) throw new Error(`no picture "${url}"`);
    picture.wrapModeU = picture.wrapModeV = wrap;
    return picture;
  }

  private show(slot: string, canvas: PaintCavas | undefined) {
    Object.assign(this.material, { [slot]: canvas ?? null });
  }

  /** The arguments of `drawWithPaint` after the target. Colours and prints have their own channels. */
  private layersOf(paint: Paint, base: string, mask: string, channels: Channels) {
    const canvases = [this.canvas(base), this.canvas(mask)] as const;
    if (typeof paint !== 'number') return [...canvases, this.canvas(paint), UNTILED, ...channels] as const;
    const row = findPaint(paint);
    if (!row) throw new Error(`no paint ${paint}`);
    return [...canvases, this.picture(row.url, 'repeat'), row.tiling, ...row.channels] as const;
  }

  /** A series of stamps goes onto the mask all at once, each as often as before. Then the paint is laid once. */
  private stamp([flowRate, mask, u, v, brush, target, base, paint, slot, ...channels]: PaintSteps['DG']) {
    const count = Math.max(1, Math.round(flowRate / flowOf(brush)));
    this.uvGroup[brush] ??= [];
    this.uvGroup[brush].push(...Array<XY>(Math.min(count, MOST_STAMPS)).fill(pointOf(u, v)));
    if (this.isStampNext) return;
    const groups = Object.entries(this.uvGroup);
    this.uvGroup = {};
    const canvas = this.canvas(target);
    const layers = this.layersOf(paint, base, mask, channels);
    this.stampBrush.paintCavas = this.canvas(mask);
    for (const [id, points] of groups) {
      this.stampBrush.setbrush(Number(id));
      this.stampBrush.curFlowRate = flowOf(Number(id));
      this.stampBrush.drawUvs(points);
    }
    this.brush.curFlowRate = this.stampBrush.curFlowRate;
    this.brush.drawWithPaint(canvas, ...layers);
    this.show(slot, canvas);
  }

  private lay(target: string, base: string, mask: Texture, ...rest: PicturePaint) {
    const [paint, tiling, red, green, blue, alpha, rotation, scale, slot] = rest;
    const canvas = this.canvas(target);
    this.brush.drawWithPaint(
      canvas,
      this.canvas(base),
      mask,
      this.picture(paint, 'repeat'),
      vector(tiling),
      red,
      green,
      blue,
      alpha,
      rotation,
      scale,
    );
    this.show(slot, canvas);
  }

  keep(name: string): PaintCavas | null {
    const canvas = this.cavasMap.get(name) ?? null;
    if (canvas) this.notRecoverCavasMap.add(name);
    return canvas;
  }
  /** Gives all other canvases back. */
  recover() {
    for (const [name, canvas] of this.cavasMap) {
      if (canvas && !this.notRecoverCavasMap.has(name)) PaintCavas.recoverCavas(canvas);
    }
    this.cavasMap.clear();
    this.notRecoverCavasMap.clear();
  }
}

const vector = ([x, y, z, w]: readonly number[]) => new Vector4(x, y, z, w);
