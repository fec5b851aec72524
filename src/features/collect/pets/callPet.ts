import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PET_INDEX_TO_NAME } from '../../../data/constants/collectIds';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { GPet } from './GPet';
import { mgrPet } from './mgrPet';
import { PetCallAnim } from './PetCallAnim';
import {
  PetBearCallAnim,
  PetDNDHCallAnim,
  type PetFilm,
  PetPYQCallAnim,
  PetTWDCallAnim,
  PetYouMianTu,
} from './PetFilm';

interface Call {
  readonly name: string;
  readonly shareIdx: number;
  /** The film in which the pet comes. The deer has a ceremony, which leads to the hub by itself. */
  readonly film?: new () => PetFilm;
}
const CALLS = {
  1: { name: '斑纹澄鹿', shareIdx: 16 },
  2: { name: '雾崖绵熊', shareIdx: 27, film: PetBearCallAnim },
  3: { name: '靛霓缎狐', shareIdx: 42, film: PetDNDHCallAnim },
  4: { name: '珀羽雀', shareIdx: 47, film: PetPYQCallAnim },
  5: { name: '苕纹蝶', shareIdx: 53, film: PetTWDCallAnim },
  6: { name: '柚眠兔', shareIdx: 54, film: PetYouMianTu },
} as const satisfies Record<number, Call>;

/**
 * A pet comes to the character under contract: a film shows it, then both stand on the hub. `hide` takes the caller's
 * screen out of the way of the film; `close` ends it once the hub has opened. The deer never runs `close`.
 */
export function callPet(petId: number, hide: Done, close: Done) {
  if (!Object.hasOwn(CALLS, petId)) return;
  const pet = PET_INDEX_TO_NAME[petId as keyof typeof CALLS];
  const { name, shareIdx, film }: Call = CALLS[petId as keyof typeof CALLS];
  const share = () =>
    mgrAlert.tryOpenShare(
      mgrPet,
      shareIdx,
      `好漂亮的${name}，快让大家都来看看吧！`,
      `恭喜你获得了${name}，请继续体验它带来的乐趣吧！`,
    );

  _G.sendMsg('START_PET_CALL');
  hide();
  mgrPet.call(undefined, pet);
  mgrVideoRecorder.startRecordGameVideo();
  if (!film) {
    mgrPanel
      .getLayerNode(PANEL_LAYER.TOP)
      .addChild(new PetCallAnim({ finishCallback: share }))
      .startAnim();
    return;
  }
  const scene = mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(new film());
  scene.director.once('STOPPED', scene, () => {
    const data = { petModel: new GPet(pet), avatar: null, cameraPos: null, cameraRot: null, cameraFov: null };
    mgrPanel.openPanel('PanelMain', { data, bZhaoHuan: true }, false, () => {
      close();
      share();
      // The other films end by themselves.
      if (film === PetYouMianTu) scene.destroy();
    });
  });
  scene.load();
}
