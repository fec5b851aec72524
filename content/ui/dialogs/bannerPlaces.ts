import { group, hidden } from '../../kit';

/** Two points below a dialog. The button of the native banner is centred on one of them. */
export const bannerPlaces = ['spriteButtonAd', 'spriteBannerBtn'].map((name) =>
  hidden(group({ name, centerX: 0, bottom: -50 })),
);
