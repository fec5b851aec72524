import { button } from '../../kit';
import { characters, headOf } from '../../models/wardrobe/characters';
import { promotion, showEntry } from './entry';

const YKF = 20;
const GZKC = 26;
const LTWJ = 28;

const contractWith = (character: number, name: string, buttonName: string) =>
  promotion(name, `集齐碎片与${characters[character]!.name}签订契约`, buttonName, headOf(character));

export default showEntry({
  background: 'res/ui/pnl_card_main/art_01.jpg',
  title: 'res/ui/pnl_fashion_show/title.png',
  words: '比一比，谁是最受欢迎的Zelvana女神？',
  start: button('开始比赛', { name: 'buttonBegin', width: 240 }),
  foot: [
    contractWith(YKF, 'nodeContract', 'buttonQueenContract'),
    promotion('nodeSuit', '收集伊珂芙套装部件吧', 'buttonQueenSuit', headOf(YKF), '查看套装'),
    contractWith(GZKC, 'nodeContractGZKC', 'buttonGZKCContract'),
    contractWith(LTWJ, 'nodeContractLtwj', 'buttonLtwjContract'),
  ],
});
