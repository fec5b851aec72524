/** The published odds of the packs. A test compares them with the pools. */
export const ODDS_TEXT = [
  '魔法卡包： ',
  '63%的概率随出N；32%的概率随出R；5%的概率随出SR ',
  '桐眸卡包：',
  '56%的概率随出R；40%的概率随出SR；4%的概率随出SSR ',
  '晶钻卡包：',
  '48%的概率随出SR；48%的概率随出SSR；4%的概率随出UR',
  '经典卡包：',
  '20%的概率随出N;33%的概率随出R;33%的概率随出SR;6%的概率随出SSR;4%的概率随出UR;4%的概率随出TR',
  '稀有卡包：',
  '54%的概率随出SR;38%的概率随出SSR;4%的概率随出UR;4%的概率随出TR',
  '梦境卡包：',
  '20%的概率随出N,33%的概率随出R；33%的概率随出SR；6%的概率随出SSR；4%的概率随出UR；4%的概率随出TGR',
].join('\n');
