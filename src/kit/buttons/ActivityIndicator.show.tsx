import { ActivityIndicator } from './ActivityIndicator';

export default {
  'in both sizes': (
    <>
      <ActivityIndicator colorRef="primary" />
      <ActivityIndicator small colorRef="onSurface" />
    </>
  ),
};
