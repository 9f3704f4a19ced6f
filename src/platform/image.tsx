/** A picture with an address, or one of the app's own. */
export { Image } from 'expo-image';
