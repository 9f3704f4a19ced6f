import { createQueue, trackChange, waitForAllChanges, waitForQueuedChanges } from './createQueue';

test('waits for all changes, even if they take long together or begin after another has ended', async () => {
  const change = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 20)));
  const enqueue = createQueue();
  for (let i = 0; i < 8; i++) void trackChange(enqueue(change), 'draft');
  const waitForDraft = () => waitForQueuedChanges('draft');
  void waitForDraft()
    .then(waitForDraft)
    .then(waitForDraft)
    .then(() => enqueue(change));
  await waitForAllChanges(100);
  expect(change).toHaveBeenCalledTimes(9);
});
