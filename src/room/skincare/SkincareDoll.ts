import { RoleAvatar } from '../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../avatar/parts/mgrPart';
import { byType, partsOf, usualParts } from '../../avatar/parts/outfits';
import type { ModelId, PartId } from '../../contracts/rows';
import type { Done, PartMap } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import type { ResLoader } from '../../core/load/ResLoader';
import { Mathf } from '../../core/tools/Mathf';
import { MODEL_ANIM } from '../../data/constants/MODEL_ANIM';
import { MAKEUP_TYPES } from '../../data/constants/makeupTypes';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { type Sprite, timer } from '../../platform';
import { OperateBase } from '../../render/paint/OperateBase';
import type { RoomBath } from '../scenes/RoomBath';
import { DouYinEffect, MARK_COUNT } from './effects/DouYinEffect';
import { ZaMaoEffect } from './effects/ZaMaoEffect';
import { OptCaGan } from './operations/OptCaGan';
import { OptFeiZao } from './operations/OptFeiZao';
import { OptFuMianMo, OptHeiTouTie } from './operations/OptPaintSheet';
import { OptSiHeiTouTie, OptSiMianMo, showPeeled } from './operations/OptPeelSheet';
import { OptQuDouYin } from './operations/OptQuDouYin';
import { OptShuiXi } from './operations/OptShuiXi';
import { OptXiuMeiMao } from './operations/OptXiuMeiMao';
import { OPT_TYPE, type OperationType } from './steps';

/** The doll wears a dirty face, the unpainted mask, a robe and a towel. */
const OUTFIT: readonly PartId[] = ['mianwen_zang', 'ty_mianmo', 'hf_taozhuang', 'hf_toushi'];
/** The unpainted nose strip. The tutorial leaves it out. */
const STRIP: PartId = 'ty_heitou';
/** These parts are put on when the strip and the mask have been painted. */
const PAINTED: readonly PartId[] = ['heitoutie', 'mianmo'];
const SHEETS: readonly ModelId[] = ['ty_heitou', 'ty_mianmo'];
// biome-ignore format: a table
const HAIRS: readonly ModelId[] = [
  'ty_zamao01', 'ty_zamao02', 'ty_zamao03', 'ty_zamao04', 'ty_zamao05', 'ty_zamao06',
  'ty_zamao07', 'ty_zamao08', 'ty_zamao09', 'ty_zamao10', 'ty_zamao11', 'ty_zamao12',
];
const SMALL_MODELS: readonly ModelId[] = ['paopao', 'ty_shuidi', 'ty_douyin', ...HAIRS];

/**
 * A fringe would hide the eyebrows, so the hair is tucked up. It keeps its colour, which is at the end of each hair
 * model's id.
 */
function tuckedHair(): PartId {
  const items = db.get_item_db_map();
  const model = items[mgrPart.partsWear[PART_TYPE.hair] ?? '']?.viewList?.[0];
  const partId = `hf_toufa_${model?.split('_').at(-1)}`;
  return partId in items ? partId : 'hf_toufa_blonde';
}

/** In the bathroom the doll has nothing of her own on but her makeup: no gloves, wings or jewels. */
function bathOutfit(): PartMap {
  const { defaultParts } = mgrPart;
  const makeup = MAKEUP_TYPES.flatMap((type) => defaultParts[type] ?? []);
  return byType([...partsOf(usualParts()), ...makeup, ...OUTFIT, tuckedHair()]);
}

/** The doll in the bathroom, with everything on her face and the operations that work on it. */
export class SkincareDoll {
  /** Everything is loaded before the play starts, so that every stroke shows at once. */
  static addFiles(loader: ResLoader) {
    mgrPart.addPartResList(bathOutfit(), loader, true);
    mgrPart.addPartResList([STRIP, ...PAINTED], loader);
    loader.addModelId(...SMALL_MODELS);
  }

  private readonly avatar: RoleAvatar;
  /** Finished operations are kept, because later ones work on what they have left on the face. */
  private readonly opts = new Map<OperationType, OperateBase>();
  private soap: OptFeiZao | null = null;
  private rinse: OptShuiXi | null = null;
  private marks: DouYinEffect[] = [];
  private hairs: ZaMaoEffect[] = [];

  /** `toolIcon` is the picture in the player's hand. `ready` runs one frame after the doll has loaded. */
  constructor(
    private readonly room: RoomBath,
    private readonly toolIcon: Sprite,
    ready: Done,
  ) {
    const prepare = () => {
      this.prepareFace();
      ready();
    };
    const parts = partsOf(bathOutfit());
    if (!_G.isGuiding) parts.push(STRIP);
    this.avatar = new RoleAvatar(parts, () => timer.frameOnce(1, this, prepare));
    this.avatar.checkPowerState();
    room.root.addChild(this.avatar);
  }

  private prepareFace() {
    const { avatar } = this;
    avatar.playAnimation(MODEL_ANIM.HUFU_IDLE);
    for (const sheet of SHEETS) showPeeled(avatar.getModelByModelId(sheet), 0);
    if (_G.isGuiding) return;

    // In place: the operations find the marks at the start of this list.
    Mathf.shuffle(OperateBase.FACE_ATTACH_NODE);
    this.marks = OperateBase.FACE_ATTACH_NODE.slice(0, MARK_COUNT).flatMap((name) => {
      const node = avatar.baseFace.findChild(name);
      return node ? new DouYinEffect(node, name) : [];
    });
    this.hairs = HAIRS.flatMap((id) => {
      const node = avatar.baseFace.findChild(db.get_model_db(id)?.attachNode ?? '');
      return node ? new ZaMaoEffect(node, id) : [];
    });
  }

  /** Starts an operation. Each one comes only once in a play; a second request returns null. */
  createOpt(type: OperationType): OperateBase | null {
    if (this.opts.has(type)) {
      Logger.error('重复操作:', type);
      return null;
    }
    const operation = this.construct(type);
    this.opts.set(type, operation);
    return operation;
  }
  private construct(type: OperationType): OperateBase {
    const place = [this.avatar, this.room.scene.root, this.room.camera] as const;
    switch (type) {
      case OPT_TYPE.TU_FEI_ZAO:
        this.soap = new OptFeiZao(...place);
        return this.soap;
      case OPT_TYPE.SHUI_XI:
        this.rinse = new OptShuiXi(...place).setFeiZaoData(this.soap?.getFeiZaoData() ?? []).setItemIcon(this.toolIcon);
        return this.rinse;
      case OPT_TYPE.CA_GAN:
        return new OptCaGan(...place).setShuiDiEffects(this.rinse?.getShuiDiEffects() ?? []);
      case OPT_TYPE.HEI_TOU_TIE:
        return new OptHeiTouTie(...place);
      case OPT_TYPE.SI_HEI_TOU_TIE:
        return new OptSiHeiTouTie(...place);
      case OPT_TYPE.FU_MIAN_MO:
        return new OptFuMianMo(...place);
      case OPT_TYPE.SI_MIAN_MO:
        return new OptSiMianMo(...place);
      case OPT_TYPE.XIU_MEI_MAO:
        return new OptXiuMeiMao(...place).setZaMao(this.hairs);
      case OPT_TYPE.QU_DOU_YIN:
        return new OptQuDouYin(...place).setDouYin(this.marks);
    }
  }

  /** The face returns to its pool, so everything is taken off it first. */
  dispose() {
    timer.clearAll(this);
    for (const thing of [...this.opts.values(), ...this.marks, ...this.hairs]) thing.dispose();
    this.avatar.destroy();
  }
}
