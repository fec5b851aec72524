import type { ResLoader } from '../../../core/load/ResLoader';
import { ANIMATION_DB_ID, EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { loader, type Sprite3D, Vector3 } from '../../../platform';
import { findAllMeshRenderers } from '../../../ui/helper/nodes';
import { playOnce } from './playOnce';
import { StaffProp } from './StaffProp';

const FOLDER = 'res/_unity/Conventional/Assets/Artist/model/prop/posuishu';
const REPAIRED = [`${FOLDER}/zlv_ip002_shouchi.lmat`, `${FOLDER}/zlv_ip002_shouchi_a.lmat`] as const;
const MISSING = [`${FOLDER}/zlv_ip002_shouchi_hui.lmat`, `${FOLDER}/zlv_ip002_shouchi_a_hui.lmat`] as const;

const PIECE_FLASH = EFFECT_DB_ID['83_e_once_flash_02'];
const BOOK_FLASH = EFFECT_DB_ID['83_e_once_flash_03'];

/** Where each piece flashes, relative to its own node. */
const PIECES = [
  [-0.1, 0.05],
  [0.1, 0.05],
  [-0.1, -0.05],
  [0.1, -0.05],
] as const;

/** The book in four pieces. Missing ones are grey. */
export class BrokenBook extends StaffProp {
  static addPreloadRes(files: ResLoader) {
    files.addModelId(MODEL_DB_ID.posuishu);
    for (const url of [...REPAIRED, ...MISSING]) files.addMaterail(url);
    files.addAnimationId(ANIMATION_DB_ID.posuishu_pss_idle, ANIMATION_DB_ID.posuishu_pss_hecheng);
    files.addParticleId(PIECE_FLASH, BOOK_FLASH);
  }
  constructor(parent: Sprite3D) {
    super(MODEL_DB_ID.posuishu, parent);
    this.playAnim(ANIMATION_DB_ID.posuishu_pss_idle, 0, true);
  }

  /** Shows this many pieces as repaired. With `flash`, the last of them lights up. */
  refresh(count: number, flash = false) {
    this.callIfLoaded(() => {
      for (const [index, [x, z]] of PIECES.entries()) {
        const number = index + 1;
        const isRepaired = count >= number;
        const light = this.findChild(`posui_0${number}`);
        if (light) light.active = isRepaired;
        const piece = this.findChild(`posuishu_0${number}`);
        if (!piece) continue;
        paint(piece, isRepaired ? REPAIRED : MISSING);
        if (flash && count === number) playOnce(PIECE_FLASH, piece, new Vector3(x, 0, z));
      }
    });
  }
  merge() {
    this.playAnim(ANIMATION_DB_ID.posuishu_pss_hecheng, 0.1, false);
    this.callIfLoaded(() => playOnce(BOOK_FLASH, this.resNode, new Vector3(0, 1, 0)));
  }
}

function paint(piece: Sprite3D, urls: readonly string[]) {
  const [renderer] = findAllMeshRenderers(piece);
  const materials = urls.map((url) => loader.getRes(url, 'material'));
  if (renderer && materials.every(Boolean)) renderer.sharedMaterials = materials;
}
