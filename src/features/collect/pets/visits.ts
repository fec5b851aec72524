/** How a pet joins the character under contract, and how it leaves her. */
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { PETID_NAME_MAP as PET } from '../../../data/constants/collectIds';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { GPet } from './GPet';
import { mgrPet, nameOfPet } from './mgrPet';
import { PetBackAnim } from './scenes/PetBackAnim';
import { PetCallAnim } from './scenes/PetCallAnim';
import {
  PetBearBackAnim,
  PetBearCallAnim,
  PetDNDHBackAnim,
  PetDNDHCallAnim,
  PetPYQBackAnim,
  PetPYQCallAnim,
  PetTWDBackAnim,
  PetTWDCallAnim,
  PetYouMianTu,
  YouMianTuAnim,
} from './scenes/petFilms';

interface Visitor {
  readonly name: string;
  readonly shareIdx: number;
  /**
   * The films in which the pet arrives and leaves. The deer has ceremonies instead, which lead to the hub themselves.
   */
  readonly films?: readonly [comes: new () => StoryFilm, leaves: new () => StoryFilm];
}
const VISITORS: Readonly<Record<number, Visitor>> = {
  [PET.BWCL]: { name: '斑纹澄鹿', shareIdx: 16 },
  [PET.WYMX]: { name: '雾崖绵熊', shareIdx: 27, films: [PetBearCallAnim, PetBearBackAnim] },
  [PET.DNDH]: { name: '靛霓缎狐', shareIdx: 42, films: [PetDNDHCallAnim, PetDNDHBackAnim] },
  [PET.PYQ]: { name: '珀羽雀', shareIdx: 47, films: [PetPYQCallAnim, PetPYQBackAnim] },
  [PET.TWD]: { name: '苕纹蝶', shareIdx: 53, films: [PetTWDCallAnim, PetTWDBackAnim] },
  [PET.TUZI]: { name: '柚眠兔', shareIdx: 54, films: [PetYouMianTu, YouMianTuAnim] },
};

/**
 * Shows a film in which the pet arrives. Afterwards it stands on the hub, beside the character, and all other screens
 * are closed. `hide` hides the caller's screen when the film starts. `findModel` returns the pet that this screen has
 * shown.
 */
export function callPet(petId: number, hide: Done, findModel?: () => GPet | null) {
  const visitor = VISITORS[petId];
  if (!visitor) return;
  const pet = nameOfPet(petId);
  const { name, shareIdx, films } = visitor;
  const share = () =>
    mgrAlert.tryOpenShare(
      mgrPet,
      shareIdx,
      `好漂亮的${name}，快让大家都来看看吧！`,
      `恭喜你获得了${name}，请继续体验它带来的乐趣吧！`,
    );

  const makeWay = () => {
    _G.sendMsg('START_PET_CALL');
    hide();
  };
  mgrPet.call(undefined, pet);
  mgrVideoRecorder.startRecordGameVideo();
  if (!films) {
    mgrPanel
      .getLayerNode(PANEL_LAYER.DIALOG)
      .addChild(new PetCallAnim({ finishCallback: share }))
      .startAnim(makeWay);
    return;
  }
  playFilm(films[0], makeWay, (film) => {
    const petModel = findModel?.() ?? new GPet(pet);
    petModel.removeFromParent();
    const opened = () => {
      film.destroy();
      share();
    };
    mgrGame.tryEnterMain(opened, { data: { petModel }, bZhaoHuan: true });
  });
}

/**
 * The pet says goodbye in a film, and the hub opens without it. `hide` is used as in `callPet`. `where` tells the
 * player where she can call the pet again.
 */
export function sendPetAway(petId: number, hide: Done, where = '在召唤界面') {
  const visitor = VISITORS[petId];
  if (!visitor) return;
  const { name, films } = visitor;
  const makeWay = () => {
    _G.sendMsg('START_PET_HIDE');
    hide();
  };
  mgrPet.hide();
  whenHome(() => mgrAlert.alertDialog(`${name}暂时收起来了，你随时可以${where}重新召唤它哦。`));
  if (!films) {
    mgrPanel.getLayerNode(PANEL_LAYER.DIALOG).addChild(new PetBackAnim()).startAnim(makeWay);
    return;
  }
  playFilm(films[1], makeWay, (film) => mgrGame.tryEnterMain(() => film.destroy()));
}

/**
 * The open screens stay until the film is loaded and starts. The film's last picture stays until `ended` destroys it.
 */
export function playFilm(type: new () => StoryFilm, begins: Done, ended: (film: StoryFilm) => void) {
  const film = new type();
  film.stays = true;
  let hasBegun = false;
  const begin = () => {
    if (!hasBegun) begins();
    hasBegun = true;
  };
  film.director.once('START', film, begin);
  film.director.once('STOPPED', film, () => {
    // A film that fails to load never starts, so both callbacks run now.
    begin();
    ended(film);
  });
  film.load();
}
