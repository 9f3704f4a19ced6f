/** On web, `browserBack` handles the back button. */
export const onAndroidBack = (_goBack: () => void) => () => {};
