import { ProjectedTime } from './ProjectedTime';

export default {
  minutes: (
    <>
      {[0, 15, 15.5, 30, 31.6].map((minutes) => (
        <ProjectedTime key={minutes} minutes={minutes} />
      ))}
      <ProjectedTime small minutes={36} />
    </>
  ),
};
