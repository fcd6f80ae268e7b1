import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import type { FeedAuthor, FeedPost } from '#/features/catalogue/feedPosts/records';
import { setArtistSubscribed } from '#/features/payments/subscriptions/subscribedArtists';
import type { FeedCardActions } from '../cardActions';
import { FeedPostItem } from './FeedPostItem';

jest.mock('expo-router', () => ({ useIsFocused: () => true, useRouter: () => ({}) }));

const cover = { uri: 'https://example.org/cover.jpg' };
const juno: FeedAuthor = { name: 'Juno Brask', avatar: cover, profileId: 'juno' };
const otherJuno: FeedAuthor = { ...juno, profileId: 'other-juno' };

const common = {
  id: 'post',
  author: juno,
  createdAt: '2026-12-22T12:00:00Z',
  likes: 0,
  comments: 0,
  isLiked: false,
  isBookmarked: false,
  isExclusive: true,
  isPremiumLocked: true,
  knownAt: 0,
};

const video: FeedPost = {
  ...common,
  postType: 'video',
  content: '',
  video: { title: 'The body', cover, videoUrl: '' },
};

const POSTS: FeedPost[] = [
  video,
  { ...common, postType: 'post', content: 'The body', imageUrl: cover, images: [cover] },
  {
    ...common,
    postType: 'song',
    song: { id: 's', profileId: 'juno', title: 'The body', artist: 'Juno', cover },
  },
  { ...common, postType: 'album', content: '', album: { title: 'The body', artist: 'Juno', cover } },
  {
    ...common,
    postType: 'event',
    event: { id: 'e', title: 'The body', date: '2026-12-28', time: '19:30', location: '', imageUrl: cover },
  },
  {
    ...common,
    postType: 'competition',
    competition: {
      title: 'The body',
      entryCount: 0,
      participantAvatars: [],
      cover,
      endDate: '2026-12-28',
    },
  },
];

const actions = { openAuthor: jest.fn(), subscribe: jest.fn() } as unknown as jest.Mocked<FeedCardActions>;
const show = (post: FeedPost) => render(<FeedPostItem post={post} actions={actions} />, { wrapper });
const lock = () => screen.queryByText('Subscribe to unlock');
const body = () => screen.queryByText('The body');

beforeEach(() => {
  signIn({ profileId: 'fan-profile' });
});

it.each(POSTS)(
  'a locked $postType hides what it holds until the viewer subscribes to its artist',
  async (post) => {
    show(post);
    expect(lock()).toBeTruthy();
    expect(body()).toBeNull();
    expect(screen.getByLabelText("View Juno Brask's profile")).toBeTruthy();

    await settle(() => setArtistSubscribed('Juno Brask', true, { id: 'juno' }));
    expect(lock()).toBeNull();
    expect(body()).toBeTruthy();
  },
);

it('a subscription opens nothing of a namesake', () => {
  setArtistSubscribed('Juno Brask', true, { id: 'juno' });
  show({ ...video, author: otherJuno });
  expect(lock()).toBeTruthy();
});

it('one sees what one published oneself', () => {
  show({ ...video, author: { ...juno, profileId: 'fan-profile' } });
  expect(lock()).toBeNull();
});

it('a video that still goes up offers nothing that would fail', () => {
  show({ ...video, author: { ...juno, profileId: 'fan-profile' }, isGoingUp: true });
  const labels = screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
  expect(labels).toEqual(["View Juno Brask's profile"]);
});

it('subscribing is asked for once more, and can be left', () => {
  jest.useFakeTimers();
  show(video);
  fireEvent.press(screen.getByLabelText('Subscribe'));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(actions.subscribe).not.toHaveBeenCalled();

  // The button is deaf for a moment after each press.
  act(() => jest.advanceTimersByTime(500));
  fireEvent.press(screen.getByLabelText('Subscribe'));
  fireEvent.press(screen.getByTestId('modal-confirm-button'));
  expect(actions.subscribe).toHaveBeenCalledWith(juno);
});

it('what a card had unfolded is folded again when the list hands it to another post', () => {
  const open = { isExclusive: false, isPremiumLocked: false, content: 'A long story' };
  const first = { ...video, ...open } as FeedPost;
  const { rerender } = show(first);
  fireEvent.press(screen.getByText('A long story'));
  expect(screen.getByText('A long story').props.numberOfLines).toBeUndefined();
  rerender(<FeedPostItem post={{ ...first, id: 'next' }} actions={actions} />);
  expect(screen.getByText('A long story').props.numberOfLines).toBe(2);
});

it('of several videos, those that the server knows open in the large player, the others here', () => {
  const clip = { title: 'First', cover, videoUrl: 'first.mp4' };
  const videos = [{ ...clip, id: 'known' }, clip];
  const openVideo = jest.fn();
  const post = { ...video, isExclusive: false, isPremiumLocked: false, videos } as FeedPost;
  render(<FeedPostItem post={post} actions={{ ...actions, openVideo }} />, { wrapper });
  const [known, unknown] = screen.getAllByLabelText('Open video player');
  if (known) fireEvent.press(known);
  expect(openVideo).toHaveBeenCalledWith(expect.objectContaining({ id: 'known', video: videos[0] }));
  if (unknown) fireEvent.press(unknown);
  expect(openVideo).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Close video player'));
  expect(screen.queryByLabelText('Close video player')).toBeNull();
});
