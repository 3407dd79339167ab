import { expect, it } from 'vitest';
import { showPageLook } from '../page-look/index.web';
import { shapeStage } from './stage';

it("keeps the edition's ground around a screen that stands as a column, and after it", () => {
  showPageLook({ title: '', background: 'rgb(18, 18, 18)', icon: '' });
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 917 });
  Object.defineProperty(document.documentElement, 'clientHeight', { value: 412 });
  shapeStage('portrait');
  const { style } = document.body;
  expect(style.width).toBe('360px');
  expect(style.background).toBe('rgb(18, 18, 18)');
  shapeStage(undefined);
  expect(style.width).toBe('');
  expect(style.background).toBe('rgb(18, 18, 18)');
});
