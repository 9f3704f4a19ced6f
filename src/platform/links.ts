import { Linking } from 'react-native';

/** Prefix of all links into the app. */
export const baseAppUrl = 'quillbit://';

/** Opens one of the app's own links through the system. Does nothing if the system can't open it. */
export const openAppLink = async (link: string) => {
  if (await Linking.canOpenURL(link)) await Linking.openURL(link);
};
