import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '../types';
import type { AppDispatch } from './store';

/** The same function at every drawing. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();

/** The value that the selector picks; the caller is drawn again when that value changes. */
export const useAppSelector = useSelector.withTypes<RootState>();
