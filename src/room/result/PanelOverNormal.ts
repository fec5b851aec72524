import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../contracts/panels';
import type { AnimationId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { ResLoader } from '../../core/load/ResLoader';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { randomOne } from '../../core/tools/picks';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { mgrAlert } from '../../hub/mgrAlert';
import { Sprite, timer, Vector3 } from '../../platform';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { AnimatorFixedPlayer } from '../../render/models/AnimatorFixedPlayer';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { playPhotoFlash } from '../../ui/effects/flashes';
import { openPost } from './openPost';
import { cutPortrait, photograph, putUpWall, WALL } from './photos';

type Context = PanelContexts['PanelOverNormal'];

const POST = 'res/ui/PanelFriends.json';
/** Each pose is a clip for the body and one for the face. */
const POSES: readonly (readonly [AnimationId, AnimationId])[] = [
  [MODEL_ANIM.PTJS01, MODEL_ANIM.FACE_PTJS01],
  [MODEL_ANIM.PTJS02, MODEL_ANIM.FACE_PTJS02],
  [MODEL_ANIM.PTJS03, MODEL_ANIM.FACE_PTJS03],
];
/** The point of the clip at which the doll looks best, as a share of it. */
const MOMENT = 0.5;
/** The head follows the body one frame later, and a slow phone has only one frame in a tenth of a second. */
const POSING_FRAMES = 3;

/** Takes a photo of the doll in the finished look. A flash hides the change of screens. */
export class PanelOverNormal extends PanelBase3D<Context> {
  private static pose = POSES[0]!;

  /** Loads the clips and opens the panel. `finished` runs when the photo has been taken. */
  static openPanel(finished: Done, context: Omit<Context, 'onFinish'>, opened?: Done) {
    this.pose = randomOne(POSES)!;
    const loader = new ResLoader('PanelOverNormal');
    loader.addAnimationId(MODEL_ANIM.PTJS00, MODEL_ANIM.FACE_PTJS00, ...this.pose);
    loader.addTexture2D(WALL);
    // The flash must not wait for the screen that follows it.
    loader.addPrefab2D(POST);
    mgrPart.addPartResList(mgrPart.partsLevel, loader, true);
    mgrAlert.openWait(loader, () =>
      mgrPanel.openPanelWithSingleton(PanelOverNormal, { ...context, onFinish: finished } satisfies Context, opened),
    );
  }

  override resourceName = 'PanelOverNormal';
  override panelStyle = PANEL_STYLE.fullScreen;
  private readonly player = this.own(new AnimatorFixedPlayer());

  protected override makeNodes() {
    return Object.assign(new Sprite(), { name: this.resourceName });
  }

  override buildUi() {
    this.createScene3DBack(0, fieldOfViewFor(60), new Vector3(0, 1.38, 1.4), new Vector3(-3, 0, 0));
    putUpWall(this.camera, 3);
    this.scene3DBack.root.addChild(new RoleAvatar(mgrPart.partsLevel, (avatar) => this.strikePose(avatar)));
    // The flash starts on white, because nothing else is visible any more.
    this.scene3DBack.visible = false;
    this.resNode.graphics.drawRect(-_G.left, -_G.top, _G.canvasWidth, _G.canvasHeight, '#ffffff');
    playPhotoFlash();
    this.scheduleOnce(0.1, () => timer.frameOnce(POSING_FRAMES, this, this.takePhoto));
  }
  private strikePose(avatar: RoleAvatar) {
    avatar.checkPowerState();
    const [body, face] = PanelOverNormal.pose;
    this.player.addModelAnim(avatar.baseBody, body);
    this.player.addModelAnim(avatar.baseFace, face);
    this.player.simulate(MOMENT);
  }
  private takePhoto() {
    const shot = photograph(this.camera);
    mgrPart.setRolePhoto(cutPortrait(shot));
    shot.destroy();
    openPost({ roomType: this.context.roomType }, () => this.close());
  }

  override dispose() {
    super.dispose();
    this.context.onFinish();
  }
}
