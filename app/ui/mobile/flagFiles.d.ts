/**
 * Types an imported PNG as a number or a string, since bundlers differ in what they give.
 */
declare module '*.png' {
  const file: number | string;
  export default file;
}
