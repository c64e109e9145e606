import type { PickerItem } from '../pickers/PickerItem';

/** Rows for the pickers, more than fit their list. */
export const places: PickerItem[] = [
  'Australian Capital Territory',
  'New South Wales',
  'Northern Territory',
  'Queensland',
  'South Australia',
  'Tasmania',
  'Victoria',
  'Western Australia',
].map((label) => ({ label, value: label }));
