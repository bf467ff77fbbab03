import type { AppDispatch, RootState } from '../RootState';
import { newsPopupActions, newsPopupSelectors, selectNotExpiredNewsPopupEntities } from './newsPopupSlice';

/** For who shows the news: the store does not change by time alone. */
export const dropExpiredNews = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const current = selectNotExpiredNewsPopupEntities(getState());
  if (current.length < newsPopupSelectors.selectTotal(getState())) dispatch(newsPopupActions.setAll(current));
};
