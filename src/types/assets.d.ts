/** Packed files. Give them to a view or a player as they are. */
type PackedFile = number;

declare module '*.mp3' {
  const file: PackedFile;
  export default file;
}
declare module '*.lottie' {
  const file: PackedFile;
  export default file;
}
declare module '*.wasm' {
  const file: PackedFile;
  export default file;
}
