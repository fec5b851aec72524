/** Areas to paint, by the name of a texture or model; those not listed have an even grid. */
export default {};
