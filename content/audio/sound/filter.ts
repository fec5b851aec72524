/*
 * Shapes the tone of a sound sample by sample. Tuning turns a frequency into five factors, and
 * each step mixes the new sample with the last two inputs and outputs. Samples must therefore
 * arrive in order, one filter per sound.
 */
import { TURN } from '../../models/shape/numbers';
import { RATE, type Sound } from './sound';

type FilterKind = 'lowpass' | 'highpass' | 'bandpass';

/** A second-order filter that remembers its state; the frequency may move while it runs. */
export class Filter {
  private a1 = 0;
  private a2 = 0;
  private b0 = 1;
  private b1 = 0;
  private b2 = 0;
  private x1 = 0;
  private x2 = 0;
  private y1 = 0;
  private y2 = 0;

  constructor(
    private readonly kind: FilterKind,
    hertz: number,
    private readonly q = Math.SQRT1_2,
  ) {
    this.tune(hertz);
  }

  tune(hertz: number): void {
    // The cap stays below half the sample rate, where the sine would reach zero: 20000 hertz
    // becomes 15040.
    const angle = (TURN * Math.min(hertz, RATE * 0.47)) / RATE;
    const alpha = Math.sin(angle) / (2 * this.q);
    const cosine = Math.cos(angle);
    const scale = 1 / (1 + alpha);
    this.a1 = -2 * cosine * scale;
    this.a2 = (1 - alpha) * scale;
    if (this.kind === 'bandpass') {
      this.b0 = alpha * scale;
      this.b1 = 0;
      this.b2 = -alpha * scale;
      return;
    }
    const edge = this.kind === 'lowpass' ? 1 - cosine : 1 + cosine;
    this.b0 = (edge / 2) * scale;
    this.b1 = (this.kind === 'lowpass' ? edge : -edge) * scale;
    this.b2 = this.b0;
  }

  next(x: number): number {
    const y = this.b0 * x + this.b1 * this.x1 + this.b2 * this.x2 - this.a1 * this.y1 - this.a2 * this.y2;
    // The older value moves first, or both would hold the newest sample.
    this.x2 = this.x1;
    this.x1 = x;
    this.y2 = this.y1;
    this.y1 = y;
    return y;
  }
}

export function filtered(sound: Sound, kind: FilterKind, hertz: number): Sound {
  // A fresh filter starts from silence, so nothing carries over between calls.
  const filter = new Filter(kind, hertz);
  return sound.map((x) => filter.next(x));
}
