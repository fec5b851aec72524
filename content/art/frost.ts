import { effect } from './svg';

/** A filter for what has not filled with colour yet. */
export const frost = () =>
  effect(
    'frost',
    (id) =>
      `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values="` +
      '.3 .08 .04 0 .54  .1 .26 .04 0 .48  .06 .08 .2 0 .64  0 0 0 1 0"/></filter>',
  );
