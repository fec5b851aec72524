/** The whole kit in one import. */
export * from './buttons';
export * from './cardFace';
export * from './currency';
export * from './dialog';
export * from './goods';
export * from './layout';
export * from './loading';
export * from './nativeAd';
export * from './node';
export * from './partCard';
export * from './party';
export * from './pieces';
export * from './share';
export { palette, tones } from './theme/color';
export { beyond, gap, screen } from './theme/metrics';
