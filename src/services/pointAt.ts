import type { Sprite } from '../platform';
import type { PanelBase3D } from '../ui/base/PanelBase3D';
import { FINGER_EFFECT } from '../ui/effects/GuideFinger';

/** Makes a finger point at a button, `offsetX` pixels right of its middle. The finger disappears with the panel. */
export function pointAt(panel: PanelBase3D, button: Sprite, offsetX = button.width / 4) {
  const finger = panel.getEffect(FINGER_EFFECT);
  finger.show();
  finger.setScale(1);
  finger.followTarget(button, panel.cameraEffect, offsetX);
  finger.play();
  return finger;
}
