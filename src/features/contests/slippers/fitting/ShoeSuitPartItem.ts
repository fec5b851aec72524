import { Logger } from '../../../../core/Logger';
import { db } from '../../../../data/tables/db';
import type { Sprite } from '../../../../platform';
import type { ShoeSuitId, ShoeSuitRow } from '../../../../tables/shoes';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { cloneSprite } from '../../../../ui/helper/pictures';
import { addClickEvent } from '../../../../ui/helper/taps';
import { STEP, type Step } from './steps';

type Click = (item: ShoeSuitPartItem) => void;

/** The picture that a choice shows for its princess, by step. */
const ICONS: Readonly<Record<number, (row: ShoeSuitRow) => string>> = {
  [STEP.princess]: ({ head }) => head,
  [STEP.sole]: ({ soleIcon }) => soleIcon,
  [STEP.vamp]: ({ vampIcon }) => vampIcon,
  [STEP.decoration]: ({ decorationIcon }) => decorationIcon,
};

/** One of the choices of a step. It is a copy of the panel's template. */
export class ShoeSuitPartItem extends ViewBase<Click> {
  suitId: ShoeSuitId = '';

  constructor(template: Sprite, click: Click) {
    super(click);
    this.createFromNode(cloneSprite(template));
    addClickEvent(this.node, () => this.context(this), undefined, 0);
  }

  setData(step: Step, suitId: ShoeSuitId) {
    this.suitId = suitId;
    const row = db.get_shoe_suit_db(suitId);
    const iconOf = ICONS[step];
    if (!iconOf) Logger.error('非法鞋子部件', step);
    else if (row) this.getChild('icon')?.loadImage(iconOf(row));
  }
}
