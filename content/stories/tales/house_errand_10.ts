import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default story(
  [enter('che', 'left'), enter('zhuoyun', 'right'), say('zhuoyun', '风筝线打了一百个*结*，风筝说它飞不动了。', 'sad')],
  [say('che', '看我的！解开一个……咦，怎么变成一百零一个？', 'surprise')],
  [say('zhuoyun', '你把自己的*鞋带*也打进去啦！', 'joy')],
  [bubble('che', '难怪走不动'), sound('fx_whoosh'), say('zhuoyun', '大家一人解一个，一下子就好啦！', 'happy')],
  [sound('zlvsd_24'), say('che', '线不打结了，肚子打结了。开饭，*开饭*！', 'huanhu')],
);
