/** A browser's "back" changes the address, and the navigation follows that. */
export const onAndroidBack = (_goBack: () => void) => () => {};
