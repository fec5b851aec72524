/** The published odds of the packs. A test compares them with the pools. */
export const ODDS_TEXT = [
  '魔法卡包： ',
  '63%的概率抽出N；32%的概率抽出R；5%的概率抽出SR ',
  '桐眸卡包：',
  '56%的概率抽出R；40%的概率抽出SR；4%的概率抽出SSR ',
  '晶钻卡包：',
  '48%的概率抽出SR；48%的概率抽出SSR；4%的概率抽出UR',
  '经典卡包：',
  '20%的概率抽出N；33%的概率抽出R；33%的概率抽出SR；6%的概率抽出SSR；4%的概率抽出UR；4%的概率抽出TR',
  '稀有卡包：',
  '54%的概率抽出SR；38%的概率抽出SSR；4%的概率抽出UR；4%的概率抽出TR',
  '梦境卡包：',
  '20%的概率抽出N；33%的概率抽出R；33%的概率抽出SR；6%的概率抽出SSR；4%的概率抽出UR；4%的概率抽出TGR',
].join('\n');
