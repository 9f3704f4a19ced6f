/** A browser's "back" is followed by `browserBack`. */
export const onAndroidBack = (_goBack: () => void) => () => {};
