import { useEffect } from 'react';

import { getMessages, setReadMessages } from '@/api/messages';
import { useAnswer } from '@/shared/useAnswer';
import { setUserMessages } from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

/** The messages of the service. Once they are on the screen, it learns that they have been read. */
export function useMessages() {
  const dispatch = useAppDispatch();
  const { answer: messages, ...loading } = useAnswer(getMessages, []);

  useEffect(() => {
    if (!messages?.length) return;
    const unread = messages.filter(({ read }) => !read).map(({ _id }) => _id);
    const frame = requestAnimationFrame(() => void dispatch(markAsRead(unread)));
    return () => cancelAnimationFrame(frame);
  }, [dispatch, messages]);

  return { messages, ...loading };
}

const markAsRead = (ids: string[]) => async (dispatch: AppDispatch) => {
  await setReadMessages(ids);
  // The customer has seen them, whether or not the service learns of it.
  dispatch(setUserMessages(null));
};
