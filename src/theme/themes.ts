export const Themes = { dark: 'dark', light: 'light' } as const;
export type Themes = (typeof Themes)[keyof typeof Themes];
