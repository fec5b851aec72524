import { suitPaper, yes } from './suitPaper';

export default suitPaper('套装部件', '完成滑冰挑战领取套装', [yes('好的', 'buttonSure', 270)]);
