/** Before the seal of the five cards: a fortune teller helps everybody until she falls asleep over her cards. */
import { backdrop, bubble, choice, effect, enter, goTo, label, mood, picture, say, sound, story } from '../language';

const CARDS = 'res/ui/seals/closed_cards.png';

// biome-ignore format: one step a line
export default story(
  [backdrop('tent'), enter('zhuoyun', 'left'), say('zhuoyun', '欢迎来到*星星帐篷*！我的心愿牌，什么都知道！', 'wave')],
  [enter('kecen', 'right'), say('kecen', '卓芸卓芸，明天我会遇到什么好事呀？', 'xianmu')],
  [picture(CARDS), sound('zy_01'), say('zhuoyun', '让我看看……牌上说，明天会下*糖果雨*！', 'joy')],
  [mood('zhuoyun', 'doze'), say('kecen', '哇，太棒啦！咦，卓芸，你的眼睛怎么*闭上了*？', 'surprise')],
  [mood('kecen', 'think'), say('zhuoyun', '今天翻了*一百张*牌……我只睡一小会儿……', 'doze')],
  [mood('zhuoyun', 'doze'), picture(CARDS), effect('115'), say('kecen', '啊！五张心愿牌*自己合上*了！我该怎么叫醒她？', 'surprise'), choice({ 轻轻叫她: 'call', 给她唱歌: 'song' })],
  [label('call'), mood('zhuoyun', 'doze'), say('kecen', '卓芸——起床啦——吃蛋糕啦——！'), bubble('zhuoyun', '呼噜……蛋糕……', 'doze'), goTo('keys')],
  [label('song'), mood('zhuoyun', 'doze'), say('kecen', '啦啦啦，太阳晒到小脚丫～', 'sing1'), bubble('zhuoyun', '呼噜……真好听……', 'doze')],
  [label('keys'), mood('zhuoyun', 'doze'), picture(CARDS), say('kecen', '牌上有五个*钥匙孔*！找到五把钥匙，她就会醒来！', 'think')],
  [mood('zhuoyun', 'doze'), say('kecen', '做个好梦吧，卓芸！我们这就去*找钥匙*！', 'huanhu')],
);
