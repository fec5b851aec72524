import { PROP, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';
import type { HubView } from './HubView';

const ARROWS = { open: 'res/ui/pnl_main/arrow_right.png', closed: 'res/ui/pnl_main/arrow_left.png' } as const;

/** The x of the first entry, and the distance to the next one on its left. */
const FIRST_X = -30;
const STEP_X = -55;
/** The background is made for this many entries. */
const MOST = 9;
/** How many seconds the whole background takes, and how many each entry takes. */
const UNROLL = 0.7;
const POP = 0.08;

/** The small buttons for settings and the channel, which fold out to the left. */
export class SettingBox {
  private isSettingBoxOpen = false;

  constructor(private readonly hub: HubView) {
    hub.imageSettingBg.scaleX = 0;
    hub.boxButtonsPa.visible = false;
  }

  /** The entries that unfold now: their places, and the buttons there. */
  private get entries(): readonly { readonly place: Sprite; readonly button: Sprite }[] {
    const { hub } = this;
    const always = [hub.buttonSetting, hub.buttonSign, hub.buttonShop];
    const sometimes = [
      [hub.nodeSubscribe, hub.buttonSubscribe],
      [hub.nodeButtonFind, hub.buttonFind],
      [hub.nodeButtonInstall, hub.buttonInstall],
      [hub.nodeButtonKefu, hub.buttonKefu],
    ] as const;
    return [
      ...always.map(({ node }) => ({ place: node, button: node })),
      ...sometimes.filter(([place]) => place.visible).map(([place, { node }]) => ({ place, button: node })),
    ];
  }

  toggle() {
    const { buttonSettingBox, boxButtonsPa, imageSettingBg } = this.hub;
    const { entries } = this;
    const share = entries.length / MOST;
    const isOpen = !this.isSettingBoxOpen;
    this.isSettingBoxOpen = isOpen;

    buttonSettingBox.interactable = false;
    this.hub.scheduleOnce(POP * entries.length, () => {
      buttonSettingBox.interactable = true;
      boxButtonsPa.visible = isOpen;
    });
    buttonSettingBox.node.loadImage(isOpen ? ARROWS.open : ARROWS.closed);
    tween(imageSettingBg, true)
      .to(UNROLL * share, { scaleX: isOpen ? share : 0 })
      .start();
    if (isOpen) boxButtonsPa.visible = true;
    for (const [index, { place, button }] of entries.entries()) {
      place.x = FIRST_X + STEP_X * index;
      if (isOpen) popOut(button, POP * index);
      else popIn(button, POP * (entries.length - 1 - index));
    }
  }
}

function popOut(button: Sprite, delay: number) {
  Object.assign(button, PROP.SCALE0);
  tween(button, true).delay(delay).show().to(POP, PROP.SCALE1).start();
}
function popIn(button: Sprite, delay: number) {
  Object.assign(button, PROP.SCALE1);
  tween(button, true).delay(delay).to(POP, PROP.SCALE0).hide().start();
}
