/** What the chip dialogs after a game offer: an ad that gives one more chip, and the place of the picture. */
import type { AdPoint } from '../../contracts/ads';
import { PETID_NAME_MAP as PET, ROLEIDX_NAME_MAP as ROLE } from '../../data/constants/collectIds';

/** Without a place or scale, the character's picture stays as it is in the view. */
interface RoleChipOffer {
  /** The ad that gives a chip, if there is one. */
  readonly advName?: AdPoint;
  readonly posX?: number;
  readonly posY?: number;
  readonly scale?: number;
}

export const ROLE_CHIP_OFFERS: Readonly<Record<number, RoleChipOffer>> = {
  [ROLE.TGZ]: { advName: 'get_tanggongzhu_key' },
  [ROLE.RQ]: { advName: 'get_ruiqiao_key' },
  [ROLE.QX]: { advName: 'get_qiuxuan_key' },
  [ROLE.NH]: { advName: 'get_ningheng_key' },
  [ROLE.AYDR]: { advName: 'get_dairong_chip' },
  [ROLE.LJW]: { advName: 'get_jiaowei_key' },
  [ROLE.RX]: { advName: 'get_ruanxiao_key' },
  [ROLE.TZZ]: { advName: 'get_tanzhenzhen_key' },
  [ROLE.ZY]: { advName: 'get_zhuoyun_key' },
  [ROLE.YKF]: { advName: 'get_yikefu_key' },
  [ROLE.ZSY]: { advName: 'get_zousongyi_key' },
  [ROLE.CGZ]: { advName: 'get_changongzhu_chip' },
  [ROLE.HJTGZ]: { posX: -131, posY: 9, scale: 1 },
  [ROLE.GZKC]: { advName: 'get_gongzhukecen_chip', posX: -211, posY: -19 },
  [ROLE.LTWJ]: { advName: 'get_ltwj_chip' },
  [ROLE.DaGZ]: { advName: 'get_dagz_chip' },
};

/** The ads that give a chip of a pet. */
export const PET_CHIP_ADS: Readonly<Record<number, AdPoint>> = {
  [PET.WYMX]: 'get_wuyamianxiong_chip',
  [PET.TWD]: 'get_tiaowendie_chip',
};
