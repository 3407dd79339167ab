import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ProductsState } from '../../types';

const initialState: ProductsState = { products: [], loading: false };

/** The products that the subscriber service sells. */
export const productsSlice = createSlice({
  name: 'products',
  initialState,
  reducers: {
    updateProducts: (state, { payload }: PayloadAction<Partial<ProductsState>>) => ({ ...state, ...payload }),
  },
});

export const { updateProducts } = productsSlice.actions;
