import { _G } from '../../../../core/_G';
import { DESIGN } from '../../../../core/DESIGN';
import { Mathf } from '../../../../core/tools/Mathf';

/** The cake tower in pixels. It stands on y 0 and grows towards negative y. */
export const CAKE = { width: 260, height: 110 };
export const DANCER = { width: 36, height: 300 };
/** How far from the middle a cake begins its way on the smallest screen. */
export const offsetX = 500;
/** The scale at which the tower is shown. */
export const rootScale = 0.7;

/** Wider screens show more at both sides, and a cake begins just as far beyond their edge. */
export const farAway = () => offsetX + (_G.canvasWidth - DESIGN.width) / 2 / rootScale;
/** During this share of its time, a cake covers the longer way on a wide screen. From then on all screens are alike. */
const COMES_IN = 0.35;
/** How far from the middle a cake is after this share of its time. */
export const distanceAt = (share: number) =>
  share < COMES_IN ? Mathf.lerp(farAway(), offsetX * (1 - COMES_IN), share / COMES_IN) : offsetX * (1 - share);

/** 1: from the right, -1: from the left. */
export type Side = 1 | -1;
