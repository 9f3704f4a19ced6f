import { Fragment, useState } from 'react';
import { ToggleButtonIcons } from './ToggleIcon';
import { ToggleIconButton, type ToggleIconButtonProps } from './ToggleIconButton';

const Changing = (props: Omit<ToggleIconButtonProps, 'active' | 'onPress'>) => {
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
  'to press': (
    <>
      <Changing neutralOpaqueBackground icon="favorite" />
      <Changing neutralTransparentBackground icon="notifications" />
      <Changing dim icon="pushPin" />
      <Changing mono small icon="pushPin" />
      <Changing neutral disabled icon="favorite" />
    </>
  ),
};
