import { _G } from '../../../core/_G';
import { MsgHandler } from '../../../core/MsgHandler';
import { db } from '../../../data/tables/db';
import { Box, Image } from '../../../platform';
import { playRotCycle } from '../../../ui/effects/loops';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { offerPrize } from '../gifts/offerPrize';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';

const PICTURE = 'res/ui/btns/tip3.png';
const SIZE = 60;
const CENTRED = { width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5 };

/** The stage event that a part offers, if it offers one. */
export function stageEventOf(partName: string) {
  const offer = db.get_house_part_stage_event_db_map()[partName];
  return offer && db.get_role_house_trigger_stage_event_db_map()[offer.eventId];
}

/** Wobbles on a part that leads to a puzzle, and afterwards to its prize. It has the name of the part. */
export class HouseStageEventTip extends Box {
  constructor() {
    super();
    Object.assign(this, CENTRED);
    const button = this.addChild(Object.assign(new Box(), CENTRED, { x: SIZE / 2, y: SIZE / 2 }));
    const picture = button.addChild(Object.assign(new Image(), { skin: PICTURE }, CENTRED));
    picture.pos(SIZE / 2, SIZE / 2);
    playRotCycle(picture);
    addScrollViewClick(button, () => this.onClick(), undefined, true);
  }

  initState(partName: string) {
    this.name = partName;
    new MsgHandler().registerMsg({ ITEM_CHANGE: ({ itemDb }) => this.onMsgItemChange(itemDb.id) }, this);
  }

  onClick() {
    const event = stageEventOf(this.name);
    if (!event) return;
    if (mgrRoleHouseStage.isStageFinished(event.stageId)) offerPrize(event);
    else _G.sendMsg('ROLE_HOUSE_TRIGGER_STAGE', { eventId: event.id, bClickTip: true });
  }
  onMsgItemChange(itemId: string) {
    if (itemId === stageEventOf(this.name)?.rewardItemId) this.destroy();
  }
}
