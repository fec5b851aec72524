/*
 * Plays story films straight from the console. Films that need nothing but themselves go through
 * play, which reports their end and leaves the cleaning up to them. Films of characters go through
 * playWithClothes, which first loads the files that the scene asks for and destroys the scene
 * afterwards. The remaining helpers prepare what a film depends on, such as chips, worn parts or a
 * number of keys, and then start it. The table at the end holds functions, so a film is created
 * when its entry runs and not when the table is built.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { ContractIdx } from '../../../contracts/rows';
import { Logger } from '../../../core/Logger';
import { ResLoader } from '../../../core/load/ResLoader';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { OwnScene } from '../../../features/collect/contracts/films/OwnScene';
import { contractFilmOf, farewellFilmOf, type OwnFilm } from '../../../features/collect/contracts/films/ownFilms';
import * as pet from '../../../features/collect/pets/scenes/petFilms';
import {
  TanZhenZhenLockAnim,
  TanZhenZhenUnlockAnim,
  ZhuoYunUnlockAnim,
} from '../../../features/collect/seals/fiveKeyFilms';
import * as mirror from '../../../features/collect/seals/mirrorFilms';
import * as staff from '../../../features/collect/staves/staffFilms';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { after, goOn } from '../../../scripts/timeline/deeds';
import type { StoryFilm } from '../../../scripts/timeline/StoryFilm';
import { type ConsoleEntry, chooseCount } from '../ConsoleEntry';

const tellEnd = () => Logger.log('动画播放完毕');

/** Plays a film over whatever is open. The film frees itself. */
function play(film: StoryFilm) {
  // Attached before load, so that the end cannot be missed however soon the film starts. With
  // once, the message appears a single time for each film.
  film.director.once('STOPPED', film, tellEnd);
  film.load();
}
/**
 * Takes the class and not a finished film. A film frees itself at its end and cannot be shown
 * twice, so each press has to create a new one.
 */
const film = (type: new () => StoryFilm) => () => play(new type());

/** Plays a film of characters when their clothes have loaded. */
function playWithClothes(own: OwnFilm | null) {
  // A character without such a film gives null. The press then does nothing, and no end is logged
  // either.
  if (!own) return;
  const scene = new OwnScene(own, mgrGame.contractIndex);
  const loader = new ResLoader('playWithClothes');
  // The scene has to enter its files before the loader is handed to openWait, since the waiting is
  // for what the loader holds.
  scene.addFiles(loader);
  mgrAlert.openWait(loader, () =>
    scene.play(() => {
      // Unlike the films in play, this scene is destroyed by its caller, once play has called back
      // at the end.
      scene.destroy();
      tellEnd();
    }),
  );
}
/**
 * The row of the character is looked up in the inner function, when the entry runs. The outer call
 * happens while the table of films is being built and merely remembers the role. The same holds
 * for farewell.
 */
const contract = (role: ContractIdx) => () => playWithClothes(contractFilmOf(db.get_role_contract_db(role)));
const farewell = (role: ContractIdx) => () => playWithClothes(farewellFilmOf(db.get_role_contract_db(role)));

/** The film counts these chips, so each use adds more of them. */
const contractWithChips = (role: ContractIdx) => () => {
  models.mItem.addItem('ltwj_chip', 6);
  // The first pair of brackets only builds the function; the second one runs it. The chips must
  // already be added by then, because the film counts them.
  contract(role)();
};

function playFan() {
  const loader = new ResLoader('playFan');
  mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  // The film is created in the callback, after the files of the parts that the doll is wearing
  // have been waited for.
  mgrAlert.openWait(loader, () => play(new staff.StavesRainNightFanAnim()));
}

/** In her own panel she waits forever. Here she leaves after she has been shown. */
function freeRuanXiao() {
  const seal = new mirror.RuanXiaoUnlockAnim();
  // Has to be attached before play starts the film. With once, a later round of the loop does not
  // give her the same order to leave again.
  seal.director.once('LOOP_START', seal, () => seal.perform([after(3, goOn)]));
  play(seal);
}

/**
 * Serves both as the limit given to chooseCount and as the value that selects the film of the
 * complete staff. A choice of 9 plays that film, while 8 plays the film for a chip at stage 8.
 */
const WHOLE_STAFF = 9;
function playMirrorStaff(chips: number) {
  // The cast rests on chooseCount handing over counts that are valid stages, as the compiler sees
  // a plain number here.
  if (chips === WHOLE_STAFF) play(new staff.StavesPeiZhengAnim());
  else play(new staff.StavesPeiZhengChipGetAnim(chips as staff.MirrorStage));
}

/** Breaks the part of the seal that belongs to the newest of this many keys. */
const breakSeal = (type: typeof TanZhenZhenUnlockAnim | typeof ZhuoYunUnlockAnim) => (keys: number) => {
  // The seal starts in the state before the newest key. For 3 keys it is built with 2, and the
  // attack below is then played with 3.
  const seal = new type(keys - 1);
  seal.director.once('LOOP_START', seal, () =>
    seal.playAttackAnim(keys, () => {
      seal.destroy();
      tellEnd();
    }),
  );
  // Loaded directly and not through play, because the callback of the attack already reports the
  // end and destroys the seal.
  seal.load();
};

/** The films of characters, pets and staves, without the features that normally show them. */
export const films: readonly ConsoleEntry[] = [
  { caption: '柯岑法杖动画', run: film(staff.StavesKeCenAnim) },
  { caption: '裴筝法杖动画', run: chooseCount(WHOLE_STAFF, 3, playMirrorStaff) },
  { caption: '玉如意动画', run: film(staff.YuRuYiAnim) },
  { caption: '泽衍权动画', run: film(staff.ZeYanQuanAnim) },
  { caption: '娇薇契约动画', run: contract(ROLE.LJW) },
  { caption: '娇薇锁住动画', run: film(mirror.JiaoWeiLockAnim) },
  { caption: '娇薇解锁动画', run: chooseCount(4, 2, (lock) => play(new mirror.JiaoWeiUnlockAnim(lock))) },
  { caption: '阮绡锁住动画', run: film(mirror.RuanXiaoLockAnim) },
  { caption: '阮绡解锁动画', run: freeRuanXiao },
  { caption: '谭蓁蓁锁住动画', run: film(TanZhenZhenLockAnim) },
  { caption: '谭蓁蓁解锁动画', run: chooseCount(5, 2, breakSeal(TanZhenZhenUnlockAnim)) },
  { caption: '谭蓁蓁契约动画', run: contract(ROLE.TZZ) },
  { caption: '雾崖绵熊召唤动画', run: film(pet.PetBearCallAnim) },
  { caption: '雾崖绵熊剧情动画', run: film(pet.PetBearLockAnim) },
  { caption: '雾崖绵熊收起动画', run: film(pet.PetBearBackAnim) },
  { caption: '霭霖之书打碎动画', run: film(staff.AiLinZhiShuLockAnim) },
  { caption: '霭霖之书获取动画', run: film(staff.AiLinZhiShuGetAnim) },
  { caption: '卓芸解锁动画', run: chooseCount(5, 2, breakSeal(ZhuoYunUnlockAnim)) },
  { caption: '伊珂芙契约动画', run: contract(ROLE.YKF) },
  { caption: '伊珂芙解除动画', run: farewell(ROLE.YKF) },
  { caption: '靛霓缎狐召唤动画', run: film(pet.PetDNDHCallAnim) },
  { caption: '靛霓缎狐收起动画', run: film(pet.PetDNDHBackAnim) },
  { caption: '珀羽雀召唤动画', run: film(pet.PetPYQCallAnim) },
  { caption: '珀羽雀收起动画', run: film(pet.PetPYQBackAnim) },
  { caption: '瑶公主法杖动画', run: film(staff.StavesYaoGongZhuAnim) },
  { caption: '霁晖纨扇动画', run: playFan },
  { caption: '邹凇怡契约动画', run: contract(ROLE.ZSY) },
  { caption: '蝉公主契约动画', run: contract(ROLE.CGZ) },
  { caption: '蝉公主解除动画', run: farewell(ROLE.CGZ) },
  { caption: '梦境柯岑契约动画', run: contract(ROLE.MJKC) },
  { caption: '梦境柯岑解除契约', run: farewell(ROLE.MJKC) },
  { caption: '少女琼蕖契约动画', run: contract(ROLE.SNQQ) },
  { caption: '少女琼蕖解除契约', run: farewell(ROLE.SNQQ) },
  { caption: '幻境棠公主契约动画', run: contract(ROLE.HJTGZ) },
  { caption: '苕纹蝶召唤动画', run: film(pet.PetTWDCallAnim) },
  { caption: '苕纹蝶收起动画', run: film(pet.PetTWDBackAnim) },
  { caption: '公主柯岑契约动画', run: contract(ROLE.GZKC) },
  { caption: '柚眠兔进场动画', run: film(pet.PetYouMianTu) },
  { caption: '柚眠兔离场动画', run: film(pet.YouMianTuAnim) },
  { caption: '绛公主缔结契约', run: contract(ROLE.JGZ) },
  { caption: '绛公主解除契约', run: farewell(ROLE.JGZ) },
  { caption: '绛公主法杖动画', run: film(staff.JiangGongZhuFaZhangAnim) },
  { caption: '雷霆婉筠缔结契约', run: contractWithChips(ROLE.LTWJ) },
  { caption: '桐眸柯岑', run: contractWithChips(ROLE.TMKC) },
  { caption: '新蓁蓁缔结契约', run: contract(ROLE.SMTTZZ) },
  { caption: '铎琮公主缔结契约', run: contract(ROLE.DCGZ) },
  { caption: '妲公主缔结契约', run: contract(ROLE.DaGZ) },
];
