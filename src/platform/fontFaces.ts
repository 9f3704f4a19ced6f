/** The app's font files by `fontFamily`. */
export const FONT_FACES = {
  interBold: require('@/assets/fonts/Inter-Bold.ttf'),
  interMedium: require('@/assets/fonts/Inter-Medium.ttf'),
  interRegular: require('@/assets/fonts/Inter-Regular.ttf'),
  interSemiBold: require('@/assets/fonts/Inter-SemiBold.ttf'),
  poppinsBold: require('@/assets/fonts/Poppins-Bold.ttf'),
  poppinsMedium: require('@/assets/fonts/Poppins-Medium.ttf'),
  poppinsRegular: require('@/assets/fonts/Poppins-Regular.ttf'),
  poppinsSemiBold: require('@/assets/fonts/Poppins-SemiBold.ttf'),
};
