import type { ItemInfo } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { mgrSound } from '../../core/sound/mgrSound';
import { db } from '../../data/tables/db';
import { Image, Label, type Sprite, Vector2 } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { ITEM_TYPE } from '../../tables/items';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';
import { UIHVLayout } from '../../ui/components/UIHVLayout';
import { playScaleOnce } from '../../ui/effects/entrances';
import { setStars } from '../../ui/effects/stars';

/** The order in which the cells pop up. */
const ENTRANCE = [4, 5, 6, 7, 0, 1, 2, 3];
/** A light that circles each prize during the draw, and the seconds from one to the next. */
const CIRCLE = '142';
const CIRCLE_STEP = 0.1;
const SUSPENSE = 'fx_drumroll';

interface Prize extends ItemInfo {
  /** Whether the player has drawn it before. */
  readonly isGone: boolean;
}

/** The eight prizes of a lottery. */
export class PrizeBoard {
  private circles: Particle[] = [];

  static addPreloadRes(loader: ResLoader) {
    loader.addParticleId(CIRCLE);
  }

  constructor(
    private readonly panel: PanelBase3D,
    private readonly cells: Sprite,
  ) {}

  /** Fills the cells, which pop up one after the other. */
  show(prizes: readonly Prize[]) {
    for (const [turn, index] of ENTRANCE.entries()) {
      const cell = this.cells.children[index]!;
      const prize = prizes[index];
      cell.visible = !!prize;
      if (!prize) continue;
      fill(cell, prize);
      playScaleOnce(cell, 0.4 + 0.1 * turn, 0.3);
    }
  }

  playCircles() {
    mgrSound.playSound(SUSPENSE);
    if (this.circles.length === 0) this.circles = this.cells.children.map(() => this.panel.addEffect(CIRCLE));
    for (const [index, circle] of this.circles.entries()) {
      const cell = this.cells.children[index]!;
      const middle = this.cells.localToGlobal(new Vector2(cell.x, cell.y));
      this.panel.scheduleOnce(CIRCLE_STEP * index, () => circle.play(this.panel.global2camer(middle)));
    }
  }
  stopCircles() {
    for (const circle of this.circles) circle.stop();
  }
}

/** Parts show their stars, all other things their count. */
function fill(cell: Sprite, { itemId, count, isGone }: Prize) {
  const { icon = '', type, quality = 0 } = db.get_item_db(itemId) ?? {};
  const isPart = type === ITEM_TYPE.wear;
  cell.getChildByName('icon', Image)!.skin = icon;
  const stars = cell.getChildByName('stars')!;
  stars.visible = isPart;
  if (isPart) setStars(stars.getComponent(UIHVLayout)!, quality);
  const label = cell.getChildByName('count', Label)!;
  label.visible = !isPart;
  label.text = `+${count}`;
  cell.gray = isGone;
}
