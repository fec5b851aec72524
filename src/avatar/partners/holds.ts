/**
 * How props lie in the hands of the figures, relative to the bone of the hand: places in metres, rotations in degrees.
 */
const boy = {
  right: {
    bone: 'Bip001 R Hand',
    place: [0.2323527, 1.212339, 0.1141188],
    turn: [11.66878, 17.46091, 146.42595],
  },
  left: {
    bone: 'Bip001 L Hand',
    place: [0.232355, 1.212338, -0.1141176],
    turn: [11.66867, 162.53923, -146.42574],
  },
} as const;
const girl = {
  right: {
    bone: 'Bip001 R Hand',
    place: [0.5164946, 0.9517193, 0.0754146],
    turn: [3.45227, -1.27103, 128.6371],
  },
  left: {
    bone: 'Bip001 L Hand',
    place: [0.5164967, 0.9517173, -0.0754147],
    turn: [3.45216, -178.72885, -128.63692],
  },
} as const;
export const HOLDS = { boy, girl };
