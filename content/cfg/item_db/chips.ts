/** The chips and keys of characters, pets and staves. Enough of them unlock their owner. */
import { CHARACTERS } from '../../../src/data/constants/CHARACTERS';
import { CURRENCY, ITEM_TYPE } from '../../../src/tables/items';
import { friends } from '../level_db/commissions';
import { item, table } from './row';

/** Some characters are not won with pieces. */
const otherNames: Readonly<Record<string, string>> = {
  lanjiaowei_key: '蓝娇薇钥匙',
  ruanxiao_key: '阮绡钥匙',
  tanzhenzhen_key: '蓁蓁钥匙',
  zhuoyun_key: '卓芸钥匙',
  jgz_gemstone: '绛公主宝石',
  pwjsb_chip: '蒲婉筠素白的信任',
  smttzz_chip: '新蓁蓁的信任',
  dcgz_chip: '铎琮公主的信任',
  jgz_chip: '妲公主的信任',
};
const ofCharacters = Object.values(CHARACTERS).map(
  ({ chip, name }) => [chip, otherNames[chip] ?? `${name}碎片`] as const,
);

const others = {
  // The second boards of two characters.
  zou_son_yi_chip: '邹凇怡周年碎片',
  kecen_key: '柯岑钥匙',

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
  [...ofCharacters, ...Object.entries(others)].map(([id, name]) =>
    item(ITEM_TYPE.currency, id, name, isBrought(id) ? soldIfSpare : {}),
  ),
);
