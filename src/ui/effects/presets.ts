/** Ready-made animations, to be started with one call. */
export * from './entrances';
export * from './flashes';
export * from './flights';
export * from './jumps';
export * from './loops';
export * from './motions3d';
export * from './stars';
