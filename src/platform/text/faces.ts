/** Measures the characters of a font once, at one size; all other sizes follow from that. */
import { system } from '#system';

const SIZE = 100;
let pen: CanvasRenderingContext2D | null = null;

function measure(sign: string, font: string): TextMetrics {
  pen ??= system.createCanvas(1, 1).getContext('2d')!;
  pen.font = font;
  return pen.measureText(sign);
}

/** One font, plain or bold. Lengths are factors of the font size. */
export class Face {
  private readonly widths = new Map<string, number>();
  /** From the middle of a line down to its baseline. */
  readonly baseline: number;

  constructor(
    private readonly family: string,
    private readonly bold: boolean,
  ) {
    // Between the middle of a Chinese character and that of a digit, which may come from another file.
    this.baseline = (this.middleOf('国') + this.middleOf('0')) / 2 / SIZE;
  }

  /** How far the middle of a character is above the baseline, at the size of the measurements. */
  private middleOf(sign: string): number {
    const { actualBoundingBoxAscent, actualBoundingBoxDescent } = measure(sign, this.css(SIZE));
    return (actualBoundingBoxAscent - actualBoundingBoxDescent) / 2;
  }

  /** The font in the form that a canvas needs. */
  css(size: number): string {
    const family = /[",]/.test(this.family) ? this.family : `"${this.family}"`;
    return `${this.bold ? 'bold ' : ''}${size}px ${family}, sans-serif`;
  }

  widthOf(sign: string): number {
    let width = this.widths.get(sign);
    if (width === undefined) {
      width = Math.round(measure(sign, this.css(SIZE)).width * 10) / (SIZE * 10);
      this.widths.set(sign, width);
    }
    return width;
  }
}

const faces = new Map<string, Face>();

export function faceOf(family: string, bold: boolean): Face {
  const key = `${bold ? 'bold ' : ''}${family}`;
  let face = faces.get(key);
  if (!face) {
    face = new Face(family, bold);
    faces.set(key, face);
  }
  return face;
}

let version = 0;

/** Changes when a font file has loaded. Earlier measurements are then no longer valid. */
export function facesVersion(): number {
  return version;
}

/** Call this when a font file has loaded. */
export function forgetFaces(): void {
  faces.clear();
  version += 1;
}
