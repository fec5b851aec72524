/** The chips and keys of characters, pets and staves. Enough of them unlock their owner. */
import { CURRENCY, ITEM_TYPE } from '../../../src/tables/items';
import { friends } from '../level_db/commissions';
import { item, table } from './row';

const chips = {
  pwj_chip: '蒲婉筠碎片',
  tgz_chip: '棠公主碎片',
  ygz_chip: '瑶公主碎片',
  rq_chip: '芮荞碎片',
  xk_chip: '荇蔻碎片',
  dr_chip: '黛溶碎片',
  ghp_chip: '葛蕙萍碎片',
  dqq_chip: '毒琼蕖碎片',
  pz_chip: '裴筝碎片',
  jjw_chip: '镜娇薇碎片',
  xjgz_chip: '夏日绛公主碎片',
  ssgz_chip: '笙韶公主碎片',
  ky_chip: '邝弈碎片',
  qiuxuan_chip: '秋萱碎片',
  dairong_chip: '暗影黛溶碎片',
  lanjiaowei_key: '蓝娇薇钥匙',
  ruanxiao_key: '阮绡钥匙',
  tanzhenzhen_key: '蓁蓁钥匙',
  zhuoyun_key: '卓芸钥匙',
  yikefu_chip: '伊珂芙碎片',
  zou_song_yi_chip: '邹凇怡碎片',
  zou_son_yi_chip: '邹凇怡周年碎片',
  chan_gong_zhu_chip: '蝉公主碎片',
  meng_jing_ke_cen_chip: '梦境柯岑碎片',
  huanjing_tang_gong_zhu_chip: '幻境棠公主碎片',
  gongzhukecen_chip: '公主柯岑碎片',
  jgz_gemstone: '绛公主宝石',
  ltwj_chip: '雷霆婉筠碎片',
  tm_kc_chip: '桐眸柯岑碎片',
  new_zhuoyun_chip: '新卓芸碎片',
  pwjsb_chip: '蒲婉筠素白的信任',
  smttzz_chip: '新蓁蓁的信任',
  dcgz_chip: '铎琮公主的信任',
  jgz_chip: '妲公主的信任',
  kecen_chip: '柯岑碎片',
  kecen_key: '柯岑钥匙',
  ningheng_chip: '宁蘅碎片',
  pet_qiyuewanjun_chip: '契约婉筠碎片',
  pet_shuizhiruiqiao_chip: '水之芮荞碎片',
  shao_nv_qiong_qu_chip: '少女琼蕖碎片',

  pet_bwcl_chip: '斑纹澄鹿碎片',
  pet_bear_energy: '绵熊魔法',
  pet_dndh_chip: '靛霓缎狐碎片',
  pet_pyq_chip: '珀羽雀碎片',
  pet_twd_chip: '苕纹蝶碎片',
  beautiful_rabbit_chip: '柚眠兔碎片',

  kecen_staves_chip: '柯岑法杖碎片',
  peizheng_staves_chip: '裴筝法杖碎片',
  ygz_staves_chip: '瑶公主法杖碎片',
  alzs_chip: '霭霖之书碎片',
  candy_box_chip: '糖果盒碎片',
};

/** A client may bring a piece of a friend who has already come. It turns into diamonds. */
const soldIfSpare = { sellItemId: CURRENCY.diamond, sellPrice: 25 };
const isBrought = (id: string) => friends.some((chip) => chip === id);

export default table(
  Object.entries(chips).map(([id, name]) => item(ITEM_TYPE.currency, id, name, isBrought(id) ? soldIfSpare : {})),
);
