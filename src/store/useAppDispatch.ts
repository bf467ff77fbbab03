import { useDispatch } from 'react-redux';

import type { AppDispatch } from './RootState';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
