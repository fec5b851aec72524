/** For the pages in which the game itself plays: collects stills of it on one sheet. */
import { stage, timer } from '../../src/platform';
import { palette } from '../kit/theme/color';
import { screen } from '../kit/theme/metrics';

/** The script of the sheet counts the draw calls here. */
declare const drawing: { isShown: boolean; drawCalls: number; triangles: number };

const CAPTION_HEIGHT = 20;

export const nextFrame = () => new Promise<void>((next) => timer.frameOnce(1, {}, next));

export class StillSheet {
  private readonly canvas = document.createElement('canvas');
  private readonly pen = this.canvas.getContext('2d')!;
  private count = 0;

  constructor(
    stills: number,
    private readonly columns: number,
  ) {
    this.canvas.width = columns * innerWidth;
    this.canvas.height = Math.ceil(stills / columns) * (innerHeight + CAPTION_HEIGHT);
    Object.assign(this.pen, { font: '13px sans-serif', textAlign: 'center', strokeStyle: '#00e0a0', lineWidth: 2 });
  }

  /** Draws the stage once, and adds it. The caption also says how many draw calls and triangles it took. */
  add(caption: string, finger?: readonly [right: number, down: number]) {
    Object.assign(drawing, { isShown: true, drawCalls: 0, triangles: 0 });
    stage.draw();
    drawing.isShown = false;
    const { pen, columns } = this;
    const cellHeight = innerHeight + CAPTION_HEIGHT;
    pen.resetTransform();
    pen.translate((this.count % columns) * innerWidth, Math.floor(this.count / columns) * cellHeight);
    pen.fillStyle = '#f6e9fb';
    pen.fillRect(0, 0, innerWidth, cellHeight);
    pen.drawImage(document.querySelector('canvas')!, 0, 0, innerWidth - 2, innerHeight);
    pen.fillStyle = palette.ink;
    const weight = `${drawing.drawCalls}, ${Math.round(drawing.triangles / 1000)}k`;
    pen.fillText(`${caption} (${weight})`, innerWidth / 2, cellHeight - 5);
    if (finger) {
      const scale = innerHeight / Math.max(screen.height, stage.height);
      pen.strokeRect(innerWidth / 2 + finger[0] * scale - 4, innerHeight / 2 + finger[1] * scale - 4, 8, 8);
    }
    this.count += 1;
  }

  /** The sheet as a PNG in Base64. */
  toBase64(): string {
    return this.canvas.toDataURL().split(',')[1]!;
  }
}
