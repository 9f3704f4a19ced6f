import { Fragment, useState } from 'react';
import { ToggleButtonIcons } from './ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from './ToggleIconButton';

const InteractiveToggle = (props: Omit<ToggleIconButtonProps, 'active' | 'onPress'>) => {
  const [active, setActive] = useState(false);
  return <ToggleIconButton active={active} onPress={() => setActive(!active)} {...props} />;
};

export default {
  'on and off': Object.values(ToggleButtonIcons).map((icon) => (
    <Fragment key={icon}>
      <ToggleIconButton neutral active icon={icon} />
      <ToggleIconButton neutral icon={icon} />
    </Fragment>
  )),
  'interactive, in different colors': (
    <>
      <InteractiveToggle neutralOpaqueBackground icon="favorite" />
      <InteractiveToggle neutralTransparentBackground icon="notifications" />
      <InteractiveToggle dim icon="pushPin" />
      <InteractiveToggle mono small icon="pushPin" />
      <InteractiveToggle neutral disabled icon="favorite" />
    </>
  ),
};
