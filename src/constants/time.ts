export const MILLISECONDS_IN_A_SECOND = 1000;
export const ONE_MINUTE_AS_MS = 60_000;
export const ONE_HOUR_AS_MS = 3_600_000;
export const ONE_DAY_AS_MS = 86_400_000;

/** date-fns patterns. The examples show December 20, 2024, 14:05 in British English. */
export const longLocalizedDate = 'P'; // 20/12/2024
export const longDateReadable = 'PP'; // 20 Dec 2024
export const longDateFullyReadable = 'PPP'; // 20 December 2024
export const fullDate = 'PPPP'; // Friday, 20 December 2024
export const localizedHour = 'p'; // 14:05
export const hoursAndMinutes = 'p';
export const fullDateLocalized = 'P - p'; // 20/12/2024 - 14:05
export const longDateFullyReadableWithHourWithoutTimeZone = 'PPP - p'; // 20 December 2024 - 14:05
export const localDayOfWeek = 'ccc'; // Fri
export const localDayOfWeekWithDate = 'ccc d'; // Fri 20
export const localDayOfMonth = 'ccc d LLL'; // Fri 20 Dec
export const localDayOfMonthShort = 'd LLL'; // 20 Dec
export const localDay = 'd'; // 20
export const localMonth = 'LLL'; // Dec
export const localMonthAndYear = 'LLL yyyy'; // Dec 2024
export const monthAndYearShort = 'LLL yy'; // Dec 24
export const monthAndYearLong = 'LLLL yyyy'; // December 2024
export const localYear = 'yy'; // 24

/** Length of the day and month at the start of a `longLocalizedDate`, such as "20/12". */
export const CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH = 5;
