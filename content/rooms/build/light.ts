/**
 * The light of a room, calculated once and stored in its picture: soft shade in corners, the glow of lamps, and the
 * colour that things reflect on each other.
 */
import type { Triple } from '../../../src/tables/types';
import { channelsOf } from '../../kit/theme/color';
import { cone, Obstacles } from '../../models/bake/rays';
import { clamp } from '../../models/shape/numbers';
import { type Vector3, v } from '../../models/shape/vectors';
import { type Piece, shapeOf } from './piece';

export interface LightPlan {
  /** Where the main light comes from, unless that is in front on the left. */
  readonly main?: Triple;
  /** The main light's fraction of all light. */
  readonly mainStrength: number;
  /** How far a thing darkens its surroundings, in metres. */
  readonly reach: number;
  /** The colours of the light, from the darkest corner to full light. */
  readonly shades: readonly string[];
  /** A lamp has lost half its strength at its `reach`, in metres. */
  readonly lamps: readonly {
    readonly at: Triple;
    readonly color: string;
    readonly reach: number;
    readonly strength: number;
  }[];
}

const FRONT_LEFT = [-0.42, 0.75, 0.6] as const;
const SKY_RAYS = 32;
const MAIN_RAYS = 12;
/** How much light a near thing reflects. */
const BOUNCE = 0.45;
/** The usual colour of pieces that are drawn. */
const DRAWN = '#f0e4fa';
/** A factor on the light, so that a place is fully lit even if something is near it. */
const LIFT = 1.17;

const white = v(1, 1, 1);
/** Red, green and blue as x, y and z. */
const colorOf = (hex: string) => {
  const [red, green, blue] = channelsOf(hex);
  return v(red / 255, green / 255, blue / 255);
};
/** Light that a thing reflects has more of its colour than the thing itself. */
const thrownBy = (paint: Piece['paint']) => {
  const { x, y, z } = colorOf(typeof paint === 'string' ? paint : DRAWN);
  return v(x ** 2.2, y ** 2.2, z ** 2.2).multiplyScalar(BOUNCE);
};

export class Light {
  private readonly obstacles: Obstacles;
  /** The light that each corner of the obstacles reflects. */
  private readonly thrown: readonly Vector3[];
  private readonly main: Vector3;
  private readonly shades: readonly Vector3[];

  constructor(
    pieces: readonly Piece[],
    private readonly plan: LightPlan,
  ) {
    const solid = pieces.filter(({ isGhost }) => !isGhost);
    this.obstacles = new Obstacles(...solid.map((piece) => shapeOf(piece)));
    this.thrown = solid.flatMap(({ paint, points, copies = [] }) =>
      Array(points.length * (1 + copies.length)).fill(thrownBy(paint)),
    );
    this.main = v(...(plan.main ?? FRONT_LEFT)).normalize();
    this.shades = plan.shades.map(colorOf);
  }

  /** The factors for the paint at a place that faces along `normal`. `turn` differs between neighbours. */
  at(place: Vector3, normal: Vector3, turn: number): Vector3 {
    const { mainStrength, lamps } = this.plan;
    const from = place.clone().addScaledVector(normal, 0.014);
    const main = mainStrength * (0.35 + 0.65 * this.mainLight(from, normal, turn));
    const light = this.skylight(from, normal, turn)
      .multiplyScalar(1 - mainStrength)
      .addScalar(main)
      .multiplyScalar(LIFT);
    const color = v(this.shade(light.x).x, this.shade(light.y).y, this.shade(light.z).z);
    for (const { at, color: own, reach, strength } of lamps) {
      const way = v(...at).sub(place);
      const distance = way.length();
      const facing = Math.max(0.15, normal.dot(way) / distance);
      color.addScaledVector(colorOf(own), (strength * facing) / (1 + (distance / reach) ** 2));
    }
    return color;
  }

  /** How open the place is, coloured by the things around it. */
  private skylight(from: Vector3, normal: Vector3, turn: number): Vector3 {
    const { reach } = this.plan;
    const seen = v(0, 0, 0);
    for (const way of cone(normal, 0.99, SKY_RAYS, turn)) {
      const hit = this.obstacles.hit(from, way, reach);
      const far = hit ? hit.distance / reach : 1;
      seen.addScaledVector(white, far);
      if (hit) seen.addScaledVector(this.thrown[hit.corner]!, 1 - far);
    }
    return seen.divideScalar(SKY_RAYS);
  }
  private mainLight(from: Vector3, normal: Vector3, turn: number): number {
    const facing = normal.dot(this.main);
    if (facing < 0.02) return 0;
    const free = cone(this.main, 0.22, MAIN_RAYS, turn).filter((way) => this.obstacles.isFree(from, way, 1.1));
    return (facing * free.length) / MAIN_RAYS;
  }
  private shade(amount: number): Vector3 {
    const last = this.shades.length - 1;
    const place = clamp(amount) * last;
    const i = Math.min(Math.floor(place), last - 1);
    return this.shades[i]!.clone().lerp(this.shades[i + 1]!, place - i);
  }
}
