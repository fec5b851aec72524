import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../../contracts/panels';
import type { Done, Outfit } from '../../../../contracts/shared';
import { ResLoader } from '../../../../core/load/ResLoader';
import { mgrPanel } from '../../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { Texture, timer, Vector3 } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { photograph, putUpWall, type Wall } from '../../../../room/result/photos';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { POSES, randomPose } from '../../poses';
import { mgrPvp } from '../mgrPvp';
import { Duel } from './Duel';

type Context = PanelContexts['PanelPvpOverReady'];

/** The background behind the player, and the one behind her opponent. */
const BACKDROP = { mine: 'res/ui/bg/pvp_over2.jpg', hers: 'res/ui/bg/pvp_over1.jpg' } as const;
/** The camera shows the doll from her hair to her hips. */
const EYE = { fieldOfView: 60, place: [0, 1.3, 1.15], tilt: -3 };
const WALL_DISTANCE = 3;
/** How many seconds the doll takes to reach her pose. */
const POSE_TAKES = 0.1;

/** The duel starts with the portraits of both players. Each picture waits until all clothes are loaded. */
export class PanelPvpOverReady extends PanelBase3D<Context> {
  /** Loads the files and opens the panel. `opened` runs when it is open. */
  static openPanel(context: Omit<Context, 'duel'>, opened?: Done) {
    const duel = new Duel();
    const loader = new ResLoader('PanelPvpOverReady');
    loader.addTexture2D(...Object.values(BACKDROP));
    loader.addAnimationId(...POSES);
    mgrAlert.openWait(loader, () =>
      mgrPanel.openPanelWithSingleton(PanelPvpOverReady, { ...context, duel } satisfies Context, () => opened?.()),
    );
  }

  override panelStyle = PANEL_STYLE.fullScreen;

  private wall!: Wall;
  private avatar: RoleAvatar | null = null;

  override addPreloadRes(loader: ResLoader) {
    for (const outfit of [mgrPvp.myParts, this.context.duel.rival?.parts ?? null]) {
      mgrPart.addPartResList(outfit, loader, true);
    }
  }
  override buildUi() {
    this.createScene3DBack(0, fieldOfViewFor(EYE.fieldOfView), new Vector3(...EYE.place), new Vector3(EYE.tilt, 0, 0));
    this.wall = putUpWall(this.camera, WALL_DISTANCE, BACKDROP.mine);
    const { text, duel } = this.context;
    this.portray(mgrPvp.myParts, BACKDROP.mine, (selfTex) =>
      this.portray(duel.rival?.parts ?? [], BACKDROP.hers, (otherTex) => {
        const showResult = () =>
          mgrAlert.openPanelLoading('PanelPvpOver', { text, duel, selfTex, otherTex }, () => this.close());
        whenInFront(this, showResult);
      }),
    );
  }
  private portray(outfit: Outfit, backdrop: string, taken: (portrait: Texture) => void) {
    this.wall.show(backdrop);
    this.avatar?.destroy();
    const pose = (avatar: RoleAvatar) => {
      avatar.playAnimation(randomPose(), true, null, 0);
      // The doll's bones only move later in the frame, and the first frame may take longer than the pose.
      this.scheduleOnce(POSE_TAKES, () => timer.callLater(this, () => taken(this.takePicture())));
    };
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(outfit, pose));
    this.avatar.once('LOST', this, () => taken(this.takePicture()));
  }
  private takePicture(): Texture {
    const picture = photograph(this.camera);
    // Locked, because nothing shows the picture until the duel has opened.
    picture.lock = true;
    return new Texture(picture);
  }

  override dispose() {
    super.dispose();
    this.context.onFinish();
  }
}
