/**
 * The stories of the errands in `content/houses/errands.ts`: after a big cleaning, everybody in the house is hungry.
 */
import { bubble, enter, say, sound, story } from '../language';

// biome-ignore format: one step a line
export default {
  house_errand_1: story(
    [enter('tang', 'left'), enter('ruiqiao', 'right'), say('tang', '芮荞！我一走路，地板就*沙沙沙*地响！', 'surprise')],
    [say('ruiqiao', '因为满地都是*糖纸*呀。昨天谁吃了一百颗糖？', 'think')],
    [say('tang', '是……是地板自己吃的！', 'shy'), bubble('ruiqiao', '嘻嘻～')],
    [sound('fx_whoosh'), say('ruiqiao', '大家一起扫，三二一——好啦，亮得能照镜子！', 'joy')],
    [sound('zlvsd_24'), say('tang', '扫完地好饿呀……快给小伙伴们送*点心*吧！', 'happy')],
  ),
  house_errand_2: story(
    [enter('kecen', 'left'), enter('che', 'right'), say('kecen', '澈王子，你怎么把*整片沙滩*穿回来了？', 'surprise')],
    [say('che', '我只是在沙子里打了一个滚……又打了九个。', 'shy')],
    [sound('fx_whoosh'), say('kecen', '那就一勺一勺搬回海边去！', 'huanhu')],
    [say('che', '报告！最后一粒沙也*回家*了！', 'joy')],
    [sound('zlvsd_24'), say('kecen', '搬沙子好累呀，请大家吃点*好吃的*吧！', 'happy')],
  ),
  house_errand_3: story(
    [enter('dairong', 'left'), enter('yao', 'right'), say('yao', '黛溶你看，星星*掉灰*了，落了我一头！', 'surprise')],
    [say('dairong', '阿、阿——嚏！我把灰吹到月亮上去了……', 'surprise')],
    [say('yao', '没关系，月亮说它正好想换个颜色！', 'joy')],
    [sound('fx_whoosh'), say('dairong', '擦一擦，呼一呼，星星又*亮晶晶*啦！', 'happy')],
    [sound('zlvsd_24'), say('yao', '擦星星的小伙伴饿坏了，给他们送点心吧！', 'happy')],
  ),
  house_errand_4: story(
    [enter('peizheng', 'left'), enter('zhuoyun', 'right'), say('peizheng', '咦？屋子里怎么会下*落叶雨*？', 'surprise')],
    [say('zhuoyun', '因为大树伯伯在窗口*梳头发*呀！', 'think')],
    [bubble('peizheng', '他该剪头发啦'), say('zhuoyun', '先扫地！堆成小山，跳进去——哗！', 'huanhu')],
    [say('peizheng', '跳完又得扫一遍……不过*真好玩*！', 'joy')],
    [sound('zlvsd_24'), say('zhuoyun', '扫了两遍，肚子也叫了两遍。开饭啦！', 'happy')],
  ),
  house_errand_5: story(
    [enter('tang', 'left'), enter('wanjun', 'right'), say('tang', '救命！我的*泡泡浴*跑出来了！', 'surprise')],
    [say('wanjun', '你放了多少泡泡粉？', 'think')],
    [say('tang', '只有一点点……一*大桶*的一点点。', 'shy')],
    [sound('fx_vanish'), say('wanjun', '大家排好队，一人戳十个！啵、啵、啵！', 'huanhu')],
    [sound('zlvsd_24'), say('tang', '泡泡没有了，力气也没有了。该吃*点心*啦！', 'happy')],
  ),
  house_errand_6: story(
    [enter('yao', 'left'), enter('kecen', 'right'), say('yao', '贝壳们吵架了，都说自己该排*第一个*！', 'surprise')],
    [say('kecen', '那就请它们站成一个*圆圈*吧。', 'think')],
    [bubble('yao', '对呀！'), say('kecen', '圆圈里人人都是第一，也都是最后！', 'joy')],
    [sound('fx_whoosh'), say('yao', '排好啦！它们还唱起了*海浪歌*！', 'happy')],
    [sound('zlvsd_24'), say('kecen', '小帮手们也想排队——排队等*点心*！', 'happy')],
  ),
  house_errand_7: story(
    [enter('dairong', 'left'), enter('che', 'right'), say('che', '嘘——你听，钟在*打呼噜*！', 'surprise')],
    [say('dairong', '难怪今天的早饭来了三次，午饭一次也没来。', 'think')],
    [say('che', '原来它肚子里塞满了*棉花灰*，睡得可香了！', 'surprise')],
    [sound('fx_whoosh'), say('dairong', '扫一扫……叮咚！它说早上好！', 'joy')],
    [sound('zlvsd_24'), say('che', '现在是几点？是*点心时间*！', 'huanhu')],
  ),
  house_errand_8: story(
    [enter('ruiqiao', 'left'), enter('peizheng', 'right'), say('ruiqiao', '昨晚的风把蘑菇们的*帽子*全吹乱了！', 'surprise')],
    [say('peizheng', '难怪小蘑菇戴着大帽子，撞到了门。', 'think')],
    [say('ruiqiao', '大帽子给大蘑菇，小帽子给……哎，这是*我的*！', 'shy')],
    [bubble('peizheng', '哈哈！'), say('ruiqiao', '好啦，每个蘑菇都找到了自己的帽子！', 'joy')],
    [sound('zlvsd_24'), say('peizheng', '帽子不能吃，可是我饿了。请大家吃*点心*吧！', 'happy')],
  ),
  house_errand_9: story(
    [enter('wanjun', 'left'), enter('tang', 'right'), say('wanjun', '棠公主，你在哪里？我只看见*彩带*！', 'surprise')],
    [say('tang', '我在彩带里面！生日会开完，我就*出不来*了！', 'sad')],
    [say('wanjun', '别急！你转圈圈，我来卷彩带！', 'huanhu')],
    [sound('fx_whoosh'), say('tang', '转、转、转……出来啦！房子怎么还在转？', 'surprise')],
    [sound('zlvsd_24'), say('wanjun', '转完圈圈最容易饿，大家快来吃*点心*！', 'happy')],
  ),
  house_errand_10: story(
    [enter('che', 'left'), enter('zhuoyun', 'right'), say('zhuoyun', '风筝线打了一百个*结*，风筝说它飞不动了。', 'sad')],
    [say('che', '看我的！解开一个……咦，怎么变成一百零一个？', 'surprise')],
    [say('zhuoyun', '你把自己的*鞋带*也打进去啦！', 'joy')],
    [bubble('che', '难怪走不动'), sound('fx_whoosh'), say('zhuoyun', '大家一人解一个，一下子就好啦！', 'happy')],
    [sound('zlvsd_24'), say('che', '线不打结了，肚子打结了。开饭，*开饭*！', 'huanhu')],
  ),
  house_errand_11: story(
    [enter('yao', 'left'), enter('dairong', 'right'), say('yao', '月亮的脸上有*巧克力*！它昨天偷吃了！', 'surprise')],
    [say('dairong', '它说那是*影子*。', 'think')],
    [say('yao', '影子怎么会是甜的？我尝过了！', 'shy'), bubble('dairong', '你也……')],
    [sound('fx_whoosh'), say('dairong', '洗一洗，擦一擦，月亮又白又圆！', 'joy')],
    [sound('zlvsd_24'), say('yao', '洗月亮要爬很高很高，大家都*饿*啦！', 'happy')],
  ),
  house_errand_12: story(
    [enter('zhuoyun', 'left'), enter('ruiqiao', 'right'), say('zhuoyun', '小龙一打喷嚏，*灰尘*就到处飞！', 'surprise')],
    [say('ruiqiao', '灰尘一飞，小龙又打喷嚏！', 'surprise')],
    [say('zhuoyun', '那到底是*谁先开始*的？', 'think'), bubble('ruiqiao', '阿嚏！')],
    [sound('fx_whoosh'), say('ruiqiao', '不管啦，开窗，扫地，小龙来*吹风*！', 'huanhu')],
    [sound('zlvsd_24'), say('zhuoyun', '干净了！小龙说它现在只闻到*饭香*！', 'happy')],
  ),
};
