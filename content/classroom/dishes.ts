/** The dishes of the canteen, four of each kind. */
export const kinds = [
  { wish: '想吃饭饭面面～', dishes: ['cooked-rice', 'steaming-bowl', 'spaghetti', 'dumpling'] },
  { wish: '要绿油油的蔬菜！', dishes: ['green-salad', 'broccoli', 'carrot', 'ear-of-corn'] },
  { wish: '今天想吃肉肉！', dishes: ['poultry-leg', 'cooking', 'fried-shrimp', 'meat-on-bone'] },
  { wish: '来点水果吧～', dishes: ['strawberry', 'watermelon', 'red-apple', 'grapes'] },
  { wish: '好想吃甜点呀！', dishes: ['shortcake', 'custard', 'soft-ice-cream', 'doughnut'] },
] as const;

export const dishes = kinds.flatMap((kind, index) =>
  kind.dishes.map((emoji, place) => ({ id: `${(index + 1) * 10 + place + 1}`, type: index + 1, emoji })),
);
export const pictureOf = (id: string) => `res/icon_canteen/food_${id}.png`;
