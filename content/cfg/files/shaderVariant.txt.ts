/** Shaders to compile ahead of a model or effect, by its id. */
export default {};
