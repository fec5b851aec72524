import { Vector3 } from '../../platform';
import type { GModel } from '../models/GModel';
import type { Curve } from './Curve';

/** How many degrees it turns towards where it flies. */
const TURN = 20;

/** Makes a butterfly fly along a curve. */
export class CurveFlight {
  private lastX = 0;
  private readonly spot = new Vector3();

  constructor(
    private readonly model: GModel,
    private readonly curve: Curve,
  ) {}

  /** Moves the butterfly to a share of the way, 0 to 1. */
  moveTo(share: number) {
    const { transform } = this.model;
    this.curve.getPosition(share, this.spot, true);
    transform.position = this.spot;
    this.model.setRotation(0, transform.localPositionX > this.lastX ? -TURN : TURN, 0);
    this.lastX = transform.localPositionX;
  }
}
