import type { ResLoader } from '../../../core/load/ResLoader';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { Camera } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { Model } from '../../../render/models/Model';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';

const ROOM = MODEL_DB_ID.map_04;

/** The cameras of the room: for the whole shop, and for a character who shows a dress. */
const VIEWS = ['ShopCamera', 'ResultCamera'] as const;
type AtelierView = (typeof VIEWS)[number];

/** The tailor's room behind the nodes of a panel. The character in it stands at the origin. */
export class Atelier {
  private readonly room = new Model(ROOM);

  static addPreloadRes(loader: ResLoader) {
    loader.addModelId(ROOM);
  }

  constructor(panel: PanelBase3D, view: AtelierView) {
    panel.createScene3DBack(0, 1);
    this.room.addTo(panel.scene3DBack.root);
    this.room.callIfLoaded(() => {
      // The room's own cameras only mark places. If they were active, each would draw the room again.
      for (const name of VIEWS) this.room.getChild(name)!.active = false;
      const marker = this.room.getChild(view);
      if (!(marker instanceof Camera)) return;
      const { transform } = panel.camera;
      transform.localPosition = marker.transform.localPosition;
      transform.localRotation = marker.transform.localRotation;
      panel.camera.fieldOfView = fieldOfViewFor(marker.fieldOfView);
    });
  }

  dispose() {
    this.room.dispose();
  }
}
