const press = ({ key, target }: KeyboardEvent) => {
  if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role="link"]:not([href])')) target.click();
};

/** Browsers do so only with links that have an address. */
export const pressLinksByKeyboard = () => document.addEventListener('keydown', press, true);
