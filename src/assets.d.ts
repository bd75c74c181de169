// Pictures and sounds are bundled as files; what the import gives is handed on to the component that shows or plays them.
declare module '*.svg' {
  const asset: number;
  export default asset;
}
declare module '*.png' {
  const asset: number;
  export default asset;
}
declare module '*.jpg' {
  const asset: number;
  export default asset;
}
declare module '*.mp3' {
  const asset: number;
  export default asset;
}
declare module '*.woff2' {
  const address: string;
  export default address;
}
