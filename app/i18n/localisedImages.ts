import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../base/constants/regions';
import { type CountryCode, settings } from '../base/settings';

/** A list that is there must hold the value; one that is absent asks for nothing. */
interface LocalisedImage<Image> {
  image: Image;
  brand?: readonly string[];
  countryCode?: readonly string[];
  locale?: readonly string[];
}

export type ImageTable<Image> = Readonly<Record<string, readonly LocalisedImage<Image>[]>>;

export const getBrand = () => settings.appName;

/** The first entry that fits counts, however well a later one would fit. */
export function getLocalisedImage<Image>(
  imageKey: string,
  countryCode: CountryCode,
  locale: string,
  imageTable: ImageTable<Image>,
): LocalisedImage<Image> | null {
  const find = (language: string | undefined) =>
    imageTable[imageKey]?.find(
      (entry) =>
        serves(entry.brand, getBrand()) &&
        serves(entry.countryCode, countryCode) &&
        serves(entry.locale, language),
    );
  return find(locale) ?? find(DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode]) ?? null;
}

const serves = (list: readonly string[] | undefined, value: string | undefined) =>
  !list || (value !== undefined && list.includes(value));
