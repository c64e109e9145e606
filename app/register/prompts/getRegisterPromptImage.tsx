/*
 * Picks a picture component by name, country and current locale from a table whose entries share
 * one drawing and differ in their words.
 */
import type { ComponentType } from 'react';
import type { CountryCode } from '../../base/settings';
import { getLocalisedImage, type ImageTable } from '../../i18n/localisedImages';
import { currentLocale } from '../../i18n/translator';
import { NotificationPhone } from './NotificationPhone';

const english = ['en-AU', 'en-NZ', 'en-US', 'en-CA', 'en-GB'];
const reminder = 'Your payment is due tomorrow';

/**
 * The pictures are components made once, as the module loads. Made during a render, they would be
 * new types each time and React would mount them afresh.
 */
const images: ImageTable<ComponentType> = {
  notificationPhone: [
    {
      image: () => <NotificationPhone brand="Dunshale" message={reminder} />,
      brand: ['Dunshale'],
      locale: english,
    },
    { image: () => <NotificationPhone brand="Tolvenar" message={reminder} />, locale: english },
    {
      image: () => <NotificationPhone brand="Tolvenar" message="Votre paiement est dû demain" />,
      locale: ['fr-CA'],
    },
  ],
};

/** A picture with words in it, in the consumer's language. */
export const getRegisterPromptImage = (name: string, countryCode: CountryCode) =>
  getLocalisedImage(name, countryCode, currentLocale(), images);
