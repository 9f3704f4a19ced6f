declare module '*.png' {
  const picture: number;
  export default picture;
}
