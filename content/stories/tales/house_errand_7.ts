import { enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('dairong', 'left'), enter('che', 'right'), say('che', '嘘——你听，钟在*打呼噜*！', 'surprise')],
  [say('dairong', '难怪今天的早饭来了三次，午饭一次也没来。', 'think')],
  [say('che', '原来它肚子里塞满了*棉花灰*，睡得可香了！', 'surprise')],
  [sound('fx_whoosh'), say('dairong', '扫一扫……叮咚！它说早上好！', 'joy')],
  [sound('zlvsd_24'), say('che', '现在是几点？是*点心时间*！', 'huanhu')],
);
