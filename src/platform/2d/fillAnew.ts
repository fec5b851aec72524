let isFilling = false;

/**
 * Runs `fill`, which makes a node show another thing. Old pictures disappear at once if the new ones still have to
 * load, so that no picture stands beside a name that it does not belong to.
 */
export function fillAnew(fill: () => void): void {
  const isWithin = isFilling;
  isFilling = true;
  try {
    fill();
  } finally {
    isFilling = isWithin;
  }
}

/** Whether a node is being filled anew. @internal */
export const isFillingAnew = () => isFilling;
