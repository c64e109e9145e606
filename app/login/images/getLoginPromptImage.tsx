import type { ComponentType } from 'react';
import type { CountryCode } from '../../base/settings';
import { getLocalisedImage, type ImageTable } from '../../i18n/localisedImages';
import { currentLocale } from '../../i18n/translator';
import { PinPhone } from './PinPhone';

const images: ImageTable<ComponentType> = {
  pinCodeRegisterPhone: [
    {
      image: () => <PinPhone lettering="Enter your PIN" />,
      locale: ['en-AU', 'en-NZ', 'en-US', 'en-CA', 'en-GB'],
    },
    { image: () => <PinPhone lettering="Entrez votre NIP" />, locale: ['fr-CA'] },
  ],
};

/** A picture with words in it, in the consumer's language. */
export const getLoginPromptImage = (name: string, countryCode: CountryCode) =>
  getLocalisedImage(name, countryCode, currentLocale(), images);
