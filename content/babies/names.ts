/** Family names by their first letter. Each star sign has some of each letter. */
import { signs } from '../signs/signs';

const familyNames = {
  B: '白柏贝毕包卞',
  C: '陈程楚岑曹池',
  D: '丁杜戴邓董窦',
  F: '方冯范傅符凤',
  G: '高顾郭甘葛谷',
  H: '何胡花黄贺霍',
  J: '江金蒋季姜简',
  L: '林柳陆罗蓝梁',
  M: '莫梅苗孟毛穆',
  S: '苏宋孙沈舒桑',
  X: '夏谢徐许萧向',
  Y: '叶杨云尹余颜',
};
/** How many of a letter's names go with one sign. */
const TO_CHOOSE = 3;

export const letters = Object.entries(familyNames).map(([letter, names], order) => ({
  id: letter,
  order,
  ...Object.fromEntries(
    signs.map((_, sign) => [
      `${sign + 1}`,
      Array.from({ length: TO_CHOOSE }, (_, index) => names[(sign + 2 * index) % names.length]!),
    ]),
  ),
}));
