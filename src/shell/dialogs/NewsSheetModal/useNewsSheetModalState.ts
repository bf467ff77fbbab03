import { useEffect, useRef, useState } from 'react';

import { deletePopup } from '@/api/client';
import { dropExpiredNews } from '@/store/newsPopup/dropExpiredNews';
import { selectNotExpiredNewsPopupEntities } from '@/store/newsPopup/newsPopupSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** The news, the page at rest, and which of them the customer has seen. */
export function useNewsSheetModalState() {
  const dispatch = useAppDispatch();
  const items = useAppSelector(selectNotExpiredNewsPopupEntities);
  const [restingIndex, setCurrentIndex] = useState(0);
  const shownIds = useRef(new Set<string>());

  const currentIndex = Math.min(restingIndex, items.length - 1); // fewer news may have come since
  const currentId = items[currentIndex]?.id;
  useEffect(() => {
    if (currentId) shownIds.current.add(currentId);
  }, [currentId]);

  useEffect(() => {
    const timer = setInterval(() => dispatch(dropExpiredNews()), 1000);
    return () => clearInterval(timer);
  }, [dispatch]);

  /** What has been seen does not come again. Where that fails it does, which is no harm. */
  const deleteShown = () => shownIds.current.forEach((id) => void deletePopup(id));

  return { items, currentIndex, setCurrentIndex, deleteShown };
}
