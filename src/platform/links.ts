import { Linking } from 'react-native';

/** What the links into this build of the app begin with. */
export const baseAppUrl = 'quillbit://';

/** Hands a link of the app's own to the phone, which brings it back; one that the phone doesn't know is dropped. */
export const openAppLink = async (link: string) => {
  if (await Linking.canOpenURL(link)) await Linking.openURL(link);
};
