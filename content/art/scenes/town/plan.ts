/**
 * The places of the seven houses in their town, in the order of the map's buttons. Places are counted from the middle
 * of the screen.
 */
export const HOUSE_SIZE = { width: 240, height: 224 };
/** Where the foot of a house is in its picture. */
export const FOOT = { x: 120, y: 196 };

export const TOWN = [
  { id: 'House_TGZ', name: '凇珀宫', x: -138, y: 26 },
  { id: 'House_LTW', name: '芦汀湾', x: -146, y: 282 },
  { id: 'House_WHP', name: '雾琥珀宫', x: 144, y: 140 },
  { id: 'House_WGL', name: '五更漏', x: 136, y: -290 },
  { id: 'House_TTB', name: '藤苔堡', x: -138, y: -200 },
  { id: 'House_SHC', name: '珊瑚巢', x: 138, y: 358 },
  { id: 'House_KC', name: '柯岑小屋', x: 140, y: -74 },
] as const;
