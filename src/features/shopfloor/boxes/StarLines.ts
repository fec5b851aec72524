import type { StatisticsId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { Image, Sprite, type XY } from '../../../platform';

const POINTS = 6;
const RADIUS = 120;
const POINT = { picture: 'res/ui/pnl_manghe/point.png', size: 60 };
const LINE = { picture: 'res/ui/pnl_manghe/line.png', width: 30, grid: '18,0,18,0' };
/** A finger this many pixels away touches a point. */
const REACH = 30;
/** How many seconds the finished drawing takes to burst. */
const BURST = 0.3;
/** Statistics event: the player has drawn her first line ever. */
const DRAWN: StatisticsId = 3074;

interface Star {
  readonly x: number;
  readonly y: number;
  /** How many lines end here. A star can have two. */
  connect: number;
}

/**
 * Six stars in a ring, which the player connects with lines. All places are relative to the node that contains them.
 */
export class StarLines {
  /** They appear when she may draw, so the panel loads them ahead. */
  static readonly pictures: readonly string[] = [POINT.picture, LINE.picture];

  readonly points: readonly Star[];
  /** The current line, and the star where it starts. */
  private current: { readonly line: Image; readonly from: Star } | null = null;
  private finger: XY = { x: 0, y: 0 };
  private isDone = false;

  /** `joined` runs for every star that a line reaches, and `done` when the finger is lifted after drawing. */
  constructor(
    private readonly node: Sprite,
    private readonly joined: (place: XY) => void,
    private readonly done: Done,
  ) {
    this.points = Array.from({ length: POINTS }, (_, index): Star => {
      const angle = (index / POINTS) * 2 * Math.PI;
      return { x: Math.trunc(RADIUS * Math.cos(angle)), y: Math.trunc(RADIUS * Math.sin(angle)), connect: 0 };
    });
    for (const { x, y } of this.points) {
      const { picture, size } = POINT;
      const star = node.addChild(new Sprite());
      star.loadImage(picture);
      Object.assign(star, { x, y, width: size, height: size, pivotX: size / 2, pivotY: size / 2 });
    }
  }

  private touched(place: XY) {
    return this.points.find((star) => Mathf.distance(star, place) <= REACH);
  }

  touchDown(place: XY) {
    this.finger = place;
    const star = this.touched(place);
    if (this.isDone || !star || star.connect >= 2) return;
    star.connect += 1;
    this.startLine(star, place);
  }
  /** Between two frames a quick finger may pass a star, most of all on a slow phone. So its whole way counts. */
  touchMove(place: XY) {
    const { x, y } = this.finger;
    const steps = Math.ceil(Mathf.distance(this.finger, place) / REACH);
    for (let step = 1; step <= steps; step++) {
      this.moveTo({ x: Mathf.lerp(x, place.x, step / steps), y: Mathf.lerp(y, place.y, step / steps) });
    }
    this.finger = place;
  }
  private moveTo(place: XY) {
    if (!this.current) return this.touchDown(place);
    const star = this.touched(place);
    if (!star || star === this.current.from || star.connect >= 2) return this.stretch(place);
    this.stretch(star);
    star.connect += 2;
    this.startLine(star, place);
    this.joined(star);
  }
  touchUp() {
    if (this.isDone) return;
    if (this.current) {
      this.current.line.destroy();
      this.current.from.connect -= 1;
    }
    this.current = null;
    this.isDone = this.points.some(({ connect }) => connect > 0);
    if (this.isDone) this.done();
  }

  private startLine(star: Star, place: XY) {
    const { picture, width, grid } = LINE;
    const line = new Image();
    line.skin = picture;
    line.sizeGrid = grid;
    Object.assign(line, { x: star.x, y: star.y, width, pivotX: width / 2, pivotY: width / 2 });
    // The stars are drawn in front of the lines.
    this.node.addChildAt(line, 0);
    this.current = { line, from: star };
    this.stretch(place);
    GameStatistics.statisCommonEventOnce(DRAWN);
  }
  /** Stretches the line to a place. Its length is its height. */
  private stretch(to: XY) {
    const { line, from } = this.current!;
    line.height = Mathf.distance(from, to) + 20;
    line.rotation = Math.atan2(from.x - to.x, to.y - from.y) * Mathf.Rad2Deg;
  }

  /** Stars and lines grow and fade out. */
  burst() {
    for (const child of this.node.children) {
      tween(child).to(BURST, { scaleX: 2, scaleY: 2, alpha: 0 }).removeSelf().start();
    }
  }
}
