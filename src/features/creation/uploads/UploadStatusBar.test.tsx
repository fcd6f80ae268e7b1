import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { UploadStatusPill } from './UploadStatusBar';
import { markTold, type UploadJob, useUploads } from './uploadJobs';

test('of two posts that have gone up, each is said', async () => {
  const said: string[] = [];
  jest
    .spyOn(AccessibilityInfo, 'announceForAccessibility')
    .mockImplementation((words) => void said.push(words));
  const job = { itemType: 'post', phase: 'success', errorMessage: '', isTold: false } as UploadJob;
  useUploads.setState({
    jobs: [
      { ...job, id: 1 },
      { ...job, id: 2 },
    ],
  });
  await render(<UploadStatusPill isCovered={false} />);
  await act(async () => markTold(1));
  expect(said).toEqual(['Post uploaded', 'Post uploaded']);
});
