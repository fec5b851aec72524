/** Looks at the canvas after each step of a player, and reports what nobody should see. */
import type { PlayedPage } from '../../tools/PlayedPage';
import { saveGrid } from '../../tools/shot/saveGrid';

interface Sight {
  /** The share of the most common colour, and how much the brightness varies, from 0 to 127. */
  readonly commonest: number;
  readonly contrast: number;
  /** The share of the picture that has changed since the last look. */
  readonly changed: number;
  readonly missing: readonly string[];
  /** A data address. */
  readonly picture: string;
}

/** An empty screen has one colour, or a plain curtain over it. */
const LIMITS = { commonest: 0.75, contrast: 8, changed: 0.01 };
/** How many seconds of the game a new screen may still be dark, or a picture missing. */
const PATIENCE = 6;
const PAUSE = 0.5;
const COLUMNS = 12;

/**
 * A script for the page. It lets the game draw one frame to the screen, and reads the frame before the browser takes
 * it.
 */
const LOOK = `(async () => {
  const canvas = document.querySelector('canvas');
  const { width, height } = canvas;
  drawing.isShown = true;
  do {
    drawing.drawCalls = 0;
    await new Promise(requestAnimationFrame);
  } while (drawing.drawCalls === 0);
  drawing.isShown = false;
  const copy = Object.assign(document.createElement('canvas'), { width, height });
  const pen = copy.getContext('2d');
  pen.drawImage(canvas, 0, 0);
  const { data } = pen.getImageData(0, 0, width, height);

  const last = globalThis.lastSight;
  globalThis.lastSight = data;
  const pixels = width * height;
  const colors = new Uint32Array(4096);
  let sum = 0;
  let squares = 0;
  let changes = 0;
  for (let at = 0; at < data.length; at += 4) {
    const red = data[at];
    const green = data[at + 1];
    const blue = data[at + 2];
    colors[(red >> 4) * 256 + (green >> 4) * 16 + (blue >> 4)] += 1;
    const light = (red + green + blue) / 3;
    sum += light;
    squares += light * light;
    if (!last || Math.abs(last[at] - red) + Math.abs(last[at + 1] - green) + Math.abs(last[at + 2] - blue) > 24) changes += 1;
  }
  return {
    commonest: Math.max(...colors) / pixels,
    contrast: Math.sqrt(squares / pixels - (sum / pixels) ** 2),
    changed: changes / pixels,
    missing: playtest.missingLooks,
    picture: copy.toDataURL('image/jpeg', 0.8),
  };
})()`;

function findFaults({ commonest, contrast, changed, missing }: Sight): string[] {
  const isBlank = commonest > LIMITS.commonest || contrast < LIMITS.contrast;
  return [
    ...(isBlank ? [`blank: ${commonest.toFixed(2)} has one colour, the contrast is ${contrast.toFixed(1)}`] : []),
    ...(changed < LIMITS.changed ? ['the same picture as before'] : []),
    ...missing.map((what) => `not visible: ${what}`),
  ];
}

export class Onlooker {
  /** Everything that was seen. */
  readonly pictures: Buffer[] = [];
  private readonly faults: string[] = [];
  private lastStep = '';

  constructor(private readonly game: PlayedPage) {}

  /** Looks at the result of a step. Coming back to the same step would show nothing new. */
  async look(step: string): Promise<void> {
    if (step === this.lastStep) return;
    this.lastStep = step;
    let faults: string[] = [];
    for (let waited = 0; waited < PATIENCE; waited += PAUSE) {
      const sight = await this.game.evaluate<Sight>(LOOK);
      if (waited > 0) this.pictures.pop();
      this.pictures.push(Buffer.from(sight.picture.slice(sight.picture.indexOf(',') + 1), 'base64'));
      faults = findFaults(sight);
      if (faults.length === 0) return;
      await this.game.pass(PAUSE);
    }
    this.faults.push(...faults.map((fault) => `${step}: ${fault}`));
  }

  /** Returns what was wrong since the last call, with the step that led to it. */
  takeFaults(): string[] {
    return this.faults.splice(0);
  }
}

/** Saves what was seen as one sheet, in order. */
export const saveSights = (name: string, pictures: readonly Buffer[]) => saveGrid(name, pictures, COLUMNS);
