import { renderHook, waitFor } from '@testing-library/react-native';
import { networkError } from '#/core/api/appError';
import { queryClient } from '#/core/query/queryClient';
import { request, settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { commentKeys } from './records';
import { useCommentCount } from './useCommentCount';
import { useComments } from './useComments';

jest.mock('#/core/api/graphql');

interface Row {
  id: string;
  text: string;
  profileId?: string;
  replyCount?: number;
}

const SONG = { contentId: 'song', type: 'SONG' as const };
const row = (fields: Row) => ({ profileId: 'anna', username: 'anna', createdAt: '2026-12-23', ...fields });

/** What the server has, to be changed by the test. */
const server = { comments: [] as Row[], replies: [] as Row[], refuses: false, hidesList: false };

beforeEach(() => {
  signIn({ profileId: 'me' });
  server.comments = [row({ id: 'c1', text: 'First', replyCount: 2 }), row({ id: 'c2', text: 'Second' })];
  server.replies = [row({ id: 'r1', text: 'one' }), row({ id: 'r2', text: 'two' })];
  server.refuses = false;
  server.hidesList = false;
  request.mockImplementation(async (text) => {
    if (server.refuses) throw new Error('No');
    if (server.hidesList && text.includes('GetComments')) throw new Error('No');
    if (text.includes('GetComments')) return { getComments: [...server.comments] };
    if (text.includes('GetCommentReplies')) return { getCommentReplies: [...server.replies] };
    if (text.includes('GetProfile')) throw new Error('Not needed here');
    const done = { success: true, data: { id: 'new' } };
    return { createComment: done, createCommentReply: done, deleteComment: done, deleteCommentReply: done };
  });
});

async function read() {
  const { result } = renderHook(() => useComments(SONG.contentId, SONG.type), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return result;
}
/** Answers whether it was taken. */
const write = (result: Awaited<ReturnType<typeof read>>, text: string) => {
  result.current.draft.setState({ text });
  return result.current.addComment();
};
const count = (knownAt: number) =>
  renderHook(() => useCommentCount(SONG, { comments: 9, knownAt }), { wrapper }).result.current;
const refetch = () => settle(() => queryClient.refetchQueries({ queryKey: commentKeys.list(SONG) }));

it('keeps a new comment on top until the server lists it, and brings back no deleted one', async () => {
  const result = await read();
  await settle(() => write(result, ' Mine '));
  await refetch();
  const texts = () => result.current.comments.map(({ comment }) => comment);
  expect(texts()).toEqual(['Mine', 'First', 'Second']);
  server.comments.push(row({ id: 'new', text: 'Mine' }));
  await refetch();
  expect(texts()).toEqual(['First', 'Second', 'Mine']);

  await settle(() => result.current.deleteComment('c2'));
  // An answer that was on its way.
  await refetch();
  expect(texts()).toEqual(['First', 'Mine']);
});

it('a reply in a thread that was closed opens all of it, also after a refetch', async () => {
  const result = await read();
  await settle(() => result.current.setReplyTarget({ commentId: 'c1', username: 'anna' }));
  await settle(() => write(result, 'three'));
  expect(result.current.replyTarget).toBeNull();
  const replies = () =>
    result.current.comments.flatMap(result.current.getVisibleReplies).map(({ comment }) => comment);
  expect(replies()).toEqual(['one', 'two', 'three']);
  expect(result.current.totalCount).toBe(5);
  await refetch();
  expect(replies()).toEqual(['one', 'two', 'three']);

  await settle(() => result.current.deleteReply('c1', 'new'));
  expect(replies()).toEqual(['one', 'two']);
});

it('when only the answer was lost, a comment and a reply have arrived, once', async () => {
  const result = await read();
  const loseAnswers = (taken: { comments?: Row; replies?: Row }) => {
    const answer = request.getMockImplementation();
    request.mockImplementation(async (text, variables) => {
      if (!text.includes('mutation')) return answer?.(text, variables);
      if (taken.comments) server.comments.push(taken.comments);
      if (taken.replies) server.replies.push(taken.replies);
      throw networkError('');
    });
  };
  // Servers keep one empty line.
  loseAnswers({ comments: row({ id: 'c3', text: 'Mine\n\nOurs', profileId: 'me' }) });
  await settle(async () => expect(await write(result, 'Mine\n\n \n\nOurs')).toBe(true));
  expect(result.current.comments.map(({ comment }) => comment)).toEqual(['First', 'Second', 'Mine\n\nOurs']);

  server.replies = [row({ id: 'r0', text: 'Thanks', profileId: 'me' })];
  loseAnswers({});
  await settle(() => result.current.setReplyTarget({ commentId: 'c1', username: 'anna' }));
  await settle(async () => expect(await write(result, 'Thanks')).toBe(false));
});

it('what fails changes nothing, and can be tried again', async () => {
  const result = await read();
  server.refuses = true;
  const [thread] = result.current.comments;
  await settle(() => result.current.expandReplies('c1'));
  expect(thread && result.current.getHiddenReplyCount(thread)).toBe(2);
  await settle(() => result.current.deleteComment('c1'));
  let isTaken: boolean | undefined;
  await settle(async () => {
    isTaken = await write(result, 'Lost?');
  });
  expect(isTaken).toBe(false);
  expect(result.current.totalCount).toBe(4);
});

it('whoever closes the comments while one is sent finds it in the field until it has arrived', async () => {
  const answer = request.getMockImplementation();
  let finish = (_error?: Error) => {};
  request.mockImplementation(async (text, variables) => {
    if (!text.includes('CreateCommentReply')) return answer?.(text, variables);
    await new Promise<void>((resolve, reject) => {
      finish = (error) => (error ? reject(error) : resolve());
    });
    return answer?.(text, variables);
  });
  const first = renderHook(() => useComments(SONG.contentId, SONG.type), { wrapper });
  await settle(() => first.result.current.setReplyTarget({ commentId: 'c1', username: 'anna' }));
  await settle(() => void write(first.result, 'three'));
  first.unmount();

  const second = await read();
  const field = () => second.current.draft.getState();
  expect(field()).toMatchObject({ text: 'three', replyTarget: { username: 'anna' }, isSending: true });
  await settle(() => second.current.addComment());
  await settle(() => finish(new Error('No')));
  expect(field()).toMatchObject({ text: 'three', replyTarget: { username: 'anna' }, isSending: false });

  await settle(() => void second.current.addComment());
  await settle(() => finish());
  expect(field()).toEqual({ text: '', replyTarget: null, isSending: false });
  expect(second.current.totalCount).toBe(5);
  expect(request.mock.calls.filter(([text]) => text.includes('CreateCommentReply'))).toHaveLength(2);
});

it('a reply is sent although the others can’t be had', async () => {
  const result = await read();
  const answer = request.getMockImplementation();
  request.mockImplementation(async (text, variables) => {
    if (text.includes('GetCommentReplies')) throw new Error('Too many');
    return answer?.(text, variables);
  });
  await settle(() => result.current.setReplyTarget({ commentId: 'c1', username: 'anna' }));
  await settle(async () => expect(await write(result, 'three')).toBe(true));
  expect(result.current.totalCount).toBe(5);
});

it('the number outside follows what came later', async () => {
  expect(count(0)).toBeUndefined();
  expect(count(1)).toBe(9);
  await read();
  expect(count(1)).toBe(4);
  expect(count(Date.now() + 1000)).toBe(9);
});

it('a comment that is written while there is no list counts on top, and joins the list when it comes', async () => {
  server.hidesList = true;
  const result = await read();
  expect(result.current.isError).toBe(true);
  await settle(() => write(result, 'Mine'));
  await waitFor(() => expect(result.current.isError).toBe(true));
  const texts = () => result.current.comments.map(({ comment }) => comment);
  expect(texts()).toEqual(['Mine']);
  expect(count(1)).toBe(10);

  server.hidesList = false;
  await settle(() => result.current.retry());
  expect(texts()).toEqual(['Mine', 'First', 'Second']);
  expect(count(1)).toBe(5);
});

it('what is typed while a reply goes out still answers the same person, until the comment has gone', async () => {
  const result = await read();
  const target = { commentId: 'c1', username: 'anna' };
  await settle(() => result.current.setReplyTarget(target));
  await settle(() => {
    void write(result, 'one half');
    result.current.draft.setState({ text: 'one half and the other' });
  });
  expect(result.current.replyTarget).toBe(target);
  expect(result.current.draft.getState().text).toBe('and the other');

  const answer = request.getMockImplementation();
  request.mockImplementation(async (text, variables) => {
    if (text.includes('CreateCommentReply')) throw new Error('It is gone');
    return answer?.(text, variables);
  });
  await settle(() => write(result, 'the other'));
  expect(result.current.replyTarget).toBe(target);
  server.comments.shift();
  await settle(() => write(result, 'the other'));
  expect(result.current.replyTarget).toBeNull();
});

it('deletes a comment once, however often it is asked to', async () => {
  const result = await read();
  const answer = request.getMockImplementation();
  let finish = () => {};
  request.mockImplementation(async (text, variables) => {
    if (text.includes('DeleteComment')) await new Promise<void>((resolve) => (finish = resolve));
    return answer?.(text, variables);
  });
  await settle(() => void result.current.deleteComment('c1'));
  expect(result.current.isDeleting('c1')).toBe(true);
  await settle(() => void result.current.deleteComment('c1'));
  await settle(() => finish());
  expect(request.mock.calls.filter(([text]) => text.includes('DeleteComment'))).toHaveLength(1);
  expect(result.current.comments.map(({ id }) => id)).toEqual(['c2']);
});
