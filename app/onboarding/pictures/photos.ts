/*
 * Lists the photos by name, each as goods from `goods` with two colours, from which `Photo` draws
 * the picture. No image file is involved; `satisfies` checks the entries and still keeps their
 * names as a union.
 */
import type { Good } from './goods';

interface Photo {
  good: Good;
  /**
   * Paints the goods and, at an opacity of 0.15, the floor beneath them.
   */
  color: string;
  ground: string;
}

export const photos = {
  'US-p1': { good: 'trainer', color: '#E4572E', ground: '#FBE3D6' },
  'US-p2': { good: 'bag', color: '#B98B5E', ground: '#E9E4DA' },
  'US-p3': { good: 'cap', color: '#3A7D6B', ground: '#D5EBE1' },
  'US-p4': { good: 'jumper', color: '#3D5A98', ground: '#DCE5F5' },
  'AU-p1': { good: 'trainer', color: '#3A7D6B', ground: '#D5EBE1' },
  'AU-p2': { good: 'ball', color: '#E4772E', ground: '#FBE9D0' },
  'AU-p3': { good: 'headphones', color: '#6C5B9E', ground: '#E6E0F3' },
  'AU-p4': { good: 'armchair', color: '#3D7398', ground: '#D9E9F2' },
  'GB-p1': { good: 'trainer', color: '#3D5A98', ground: '#DCE5F5' },
  'GB-p2': { good: 'jumper', color: '#C8553D', ground: '#FBE3D6' },
  'GB-p3': { good: 'armchair', color: '#B98B2E', ground: '#F5ECD2' },
  'GB-p4': { good: 'dress', color: '#A04668', ground: '#F6E0E8' },
} satisfies Record<string, Photo>;

export type PhotoName = keyof typeof photos;
