import type { ComponentType } from 'react';
import { isIOS } from '../../base/platformHelpers';
import { t } from '../../i18n/translator';
import type { AnimationData } from '../../platform/Animation';
import { InStoreMapPicture } from '../pictures/shopPictures';
import { educationCardActivateAndroid, educationCardActivateIos } from './educationCardActivate';

export interface TutorialPage {
  key: string;
  title: string;
  /** May hold bold spans. */
  text: string;
  content:
    | { type: 'SHOP' }
    | { type: 'IMAGE'; data: ComponentType }
    | { type: 'LOTTIE'; data: AnimationData };
  button: string;
  /** A line that the button uncovers after a while. */
  popup?: string;
}

const textsOf = (page: string) => ({
  title: t(`POS.card.tolvenarCard.${page}.title`),
  text: t(`POS.card.tolvenarCard.${page}.text`),
  button: t(`POS.card.tolvenarCard.${page}.button`),
});

export const TolvenarCardTutorialPageData = (): TutorialPage[] => [
  {
    key: 'education-card-in-store',
    ...textsOf('educationCardInStore'),
    content: { type: 'SHOP' },
    popup: t('POS.card.tolvenarCard.educationCardInStore.popup'),
  },
  {
    key: 'education-card-stores',
    ...textsOf('educationCardStores'),
    content: { type: 'IMAGE', data: InStoreMapPicture },
  },
  {
    key: 'education-card-activate',
    ...textsOf('educationCardActivate'),
    content: {
      type: 'LOTTIE',
      data: isIOS ? educationCardActivateIos : educationCardActivateAndroid,
    },
  },
];
