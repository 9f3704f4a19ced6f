/** On web, `browserBack` handles the back button. */
export const onAndroidBackPress = (_goBack: () => void) => () => {};
