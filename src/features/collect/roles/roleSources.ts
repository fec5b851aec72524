/** Where the chips of each character are won. Characters who are missing here have their own screens for that. */
import type { JumpContext } from '../../../contracts/jumps';
import { ROLEIDX_NAME_MAP as ROLE } from '../../../data/constants/collectIds';
import { JUMP_PANEL, type JumpId } from '../../../tables/codes';
import { type ChipSource, FOR_AD_OR_DIAMONDS } from '../ChipSourcePanel';

interface Source<Id extends JumpId = JumpId> extends ChipSource {
  readonly jump: Id;
  readonly context?: JumpContext<Id>;
  /** Whether the game counts as one of today's lessons. */
  readonly isLesson?: boolean;
}
const source = <Id extends JumpId>(
  title: string,
  desc: string,
  jump: Id,
  more: Omit<Source<Id>, 'title' | 'desc' | 'jump'> = {},
) => ({ title, desc, jump, ...more }) as Source;
const fate = (name: string) =>
  source('前往缘分祈福', `在缘分祈福中祈福出任意结果，即可获得${name}碎片！`, JUMP_PANEL.ROLE_TEST_PREVIEW_FATE);
const shoe = (name: string, context?: JumpContext<typeof JUMP_PANEL.SHOE>) =>
  source('前往水晶鞋', `找到公主遗失的水晶鞋，即可获得${name}碎片！`, JUMP_PANEL.SHOE, { context });
/** These characters only trust the player after an ad or for diamonds. */
const trust = (game: string, name: string, jump: JumpId) =>
  source(`前往${game}`, `在${game}中获得${name}信任！`, jump, { note: FOR_AD_OR_DIAMONDS });

export const ROLEIDX_DICT: Readonly<Record<number, Source>> = {
  [ROLE.PWJ]: source('前往最佳拍档', '完成最佳拍档祈福，即可获得蒲婉筠碎片！', JUMP_PANEL.CP_TEST),
  [ROLE.TGZ]: source('前往歌唱课', '完成歌唱课，即可获得棠公主碎片！', JUMP_PANEL.COURSE_MUSIC, { isLesson: true }),
  [ROLE.YGZ]: source('前往魔法玩偶', '制作魔法玩偶，即可获得瑶公主碎片！', JUMP_PANEL.MAKE_BABY),
  [ROLE.RQ]: source('前往仙子制衣', '在仙子制衣中给顾客设计衣服，即可获得芮荞碎片！', JUMP_PANEL.MAKE_CLOTHES),
  [ROLE.DQQ]: fate('毒琼蕖'),
  [ROLE.PZ]: source(
    '前往星座祈福',
    '在星座祈福中祈福出任意结果，即可获得裴筝碎片！',
    JUMP_PANEL.ROLE_TEST_PREVIEW_CONSTELLATION,
  ),
  [ROLE.JJW]: source('前往神秘舞会', '在神秘舞会中跳出任意舞蹈，即可获得镜娇薇碎片！', JUMP_PANEL.DANCE_DRAW_INSIDE),
  [ROLE.QX]: source('前往拼图课', '在拼图课上完成作业或批改作业，都可以获得秋萱碎片！', JUMP_PANEL.CLASS_ROOM, {
    context: { bOpenPuzzle: true },
    isLesson: true,
  }),
  [ROLE.QYWJ]: shoe('契约婉筠', { bWanJun: true }),
  [ROLE.NH]: source('前往真爱粉考验', '完成真爱粉考验，即可获得宁蘅碎片！', JUMP_PANEL.ANSWERING_GAME),
  [ROLE.SZRQ]: shoe('水之芮荞'),
  [ROLE.KC]: source('前往女王阴谋', '寻找神秘人线索破解女王阴谋，即可获得柯岑碎片！', JUMP_PANEL.CLASS_QUEEN),
  [ROLE.AYDR]: source('前往跳糕糕', '通关跳糕糕关卡，即可获得暗影黛溶碎片！', JUMP_PANEL.DOU_FU_GAME),
  [ROLE.YKF]: source('前往最美女神', '完成最美女神即可获得伊珂芙碎片！', JUMP_PANEL.FASHION_SHOW),
  [ROLE.ZSY]: source('前往滑冰', '完成速滑可获得邹凇怡碎片！', JUMP_PANEL.FASHION_SKATING),
  [ROLE.CGZ]: source('前往逃离蝉公主', '完成逃离蝉公主即可获得蝉公主碎片！', JUMP_PANEL.CHAN_GONG_ZHU_CONTRACT),
  [ROLE.MJKC]: source('前往与我共舞', '完成与我共舞即可获得梦境柯岑碎片！', JUMP_PANEL.MENG_JING_KE_CEN_CONTRACT),
  [ROLE.SNQQ]: shoe('少女琼蕖', { bShaoNvQiongQu: true }),
  [ROLE.HJTGZ]: source('前往与我共舞', '完成与我共舞即可获得幻境棠公主碎片！', JUMP_PANEL.DANCE_WITH_ME),
  [ROLE.GZKC]: source('前往最美女神', '完成最美女神即可获得公主柯岑碎片！', JUMP_PANEL.FASHION_SHOW),
  [ROLE.XJGZ]: fate('夏日绛公主'),
  [ROLE.SSGZ]: fate('笙韶公主'),
  [ROLE.KY]: fate('邝弈'),
  [ROLE.XZY]: trust('定制娃娃', '新卓芸', JUMP_PANEL.DOLL_CLOTHES_CHOOSE),
  [ROLE.PWJSB]: trust('仙子暑假', '蒲婉筠素白', JUMP_PANEL.SUMMER_PARKOUR),
  [ROLE.SMTTZZ]: trust('蓁蓁人生', '新蓁蓁', JUMP_PANEL.ZHENZHEN_LIFE),
  [ROLE.DCGZ]: trust('舞会公主', '铎琮公主', JUMP_PANEL.FASHION_SHOW3),
  [ROLE.DaGZ]: trust('你搭我猜', '妲公主', JUMP_PANEL.FASHION_SHOW4),
};
