/**
 * The games that the doll suggests on the hub. The last row is a visit to a character whom the player has not won yet.
 */
import type { TableContent } from '../../src/tables/registry';

const games = [
  ['skincare', 30, '陪我一起护肤吧！'],
  ['clap', 20, '来玩拍手游戏吧！'],
  ['makeup', 20, '我们去推广彩妆吧！'],
  ['garbage', 15, '一起去捡垃圾吧！'],
  ['butterfly', 15, '陪我去抓灵感蝴蝶！'],
  ['visit', 10, '去看看新朋友吧！'],
] as const;

export default games.map(([name, weight, bubbleText], place) => ({
  id: `${place}`,
  weight,
  icon: `res/ui/pnl_main/play_${name}.png`,
  bubbleText,
})) satisfies TableContent<'accompany_games_db'>;
