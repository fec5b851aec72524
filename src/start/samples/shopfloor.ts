/*
 * Opens the order panels and the box panel of the shop floor. Both order samples start mgrInside
 * first.
 */
import { mgrPanel } from '../../core/panel/mgrPanel';
import { mgrInside } from '../../features/shopfloor/inside/mgrInside';
import { PanelOrderList } from '../../features/shopfloor/orders/PanelOrderList';
import { Camera, Vector3 } from '../../platform';
import type { Samples } from '../Sample';

/** A box flies from its shelf to the player. */
function openBox() {
  const camera = Object.assign(new Camera(), { fieldOfView: 30 });
  camera.transform.localPosition = new Vector3(0, 1, 5);
  // The box moves from z 0.1 to z 1.5, towards the camera at z 5, and rises by 0.09.
  mgrPanel.openPanel('PanelMangHeOpen', { from: new Vector3(0, 0.74, 0.1), to: new Vector3(0, 0.83, 1.5), camera });
}

export default {
  PanelOrderList: {
    prepare: () => mgrInside.startCztg(),
    open: () => mgrPanel.openPanel(PanelOrderList, { x: 288, y: 500 }),
  },
  PanelOrder: {
    prepare: () => mgrInside.startCztg(),
    // The first order is read at opening, so startCztg must have run by then.
    open: () => mgrPanel.openPanel('PanelOrder', mgrInside.curOrders[0]),
    isComplete: 'cc_buttonOk',
  },
  PanelMangHeOpen: { open: openBox, isComplete: 'cc_buttonOpenBox' },
} satisfies Samples;
