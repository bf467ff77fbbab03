import { useEffect, useState } from 'react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getMessages, setReadMessages } from '@/api/messages';
import type { ClientMessage } from '@/api/messages';
import { layoutAnimationConfigDefault } from '@/shared/layoutAnimations';
import { setUserMessages } from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { afterInteractions } from '@platform/afterInteractions';
import { animateNextLayout } from '@platform/animateNextLayout';

/** The messages of the service. Once they are on the screen, it learns that they have been read. */
export function useMessages() {
  const dispatch = useAppDispatch();
  const [attempt, setAttempt] = useState(1);
  const [messages, setMessages] = useState<ClientMessage[] | null>(); // absent while they load, null when none came

  useEffect(() => {
    let isOpen = true;
    const cancel = afterInteractions(async () => {
      const answer = await getMessages();
      if (!isOpen) return;
      animateNextLayout(layoutAnimationConfigDefault);
      setMessages(isGoodAnswer(answer) ? answer : null);
    }, 350);
    return () => {
      isOpen = false;
      cancel();
    };
  }, [attempt]);

  useEffect(() => {
    if (!messages?.length) return;
    const unread = messages.filter(({ read }) => !read).map(({ _id }) => _id);
    const frame = requestAnimationFrame(() => void dispatch(markAsRead(unread)));
    return () => cancelAnimationFrame(frame);
  }, [dispatch, messages]);

  function retry() {
    setMessages(undefined);
    setAttempt(attempt + 1);
  }

  return { messages, retry };
}

const markAsRead = (ids: string[]) => async (dispatch: AppDispatch) => {
  await setReadMessages(ids);
  // The customer has seen them, whether or not the service learns of it.
  dispatch(setUserMessages(null));
};
