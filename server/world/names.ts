import type { Random } from '../core/random';

interface NameParts {
  first: string[];
  /** Beginnings and endings of surnames. They are combined at random, so that no real player appears. */
  starts: string[];
  ends: string[];
}
const parseNames = (first: string, starts: string, ends: string): NameParts => {
  return { first: first.split(' '), starts: starts.split(' '), ends: ends.split(' ') };
};

const ENGLISH_NAMES = parseNames(
  'James Oliver Harry Callum Reece Lewis Mason Nathan Elliot Tyler Owen Jude Cole Brandon',
  'Aldr Brox Cresk Drav Fenv Grem Holv Kest Lorv Morv Penth Quill Strov Tarv Wexl Yarv',
  'ingham sby ock erley combe aster inford etch usk ewell',
);
const FRENCH_NAMES = parseNames(
  'Lucas Hugo Théo Enzo Mathis Jules Raphaël Antoine Milo Baptiste Youssouf Ibrahima',
  'Derv Torv Marn Vauc Brez Gorm Sav Pell Rav Quinc Lestr Chav',
  'ane igny elle oux ancourt eval ontel issac erand osse',
);
const SPANISH_NAMES = parseNames(
  'Álvaro Diego Sergio Iker Pablo Mateo Rubén Joaquín Nico Adrián Gonzalo Lautaro',
  'Var Cordal Mendr Zarr Qued Vald Escar Barr Lumb Olav Terr Urqu',
  'ovar alera ízar onda urria ueño arte isque egas ontero',
);
const GERMAN_NAMES = parseNames(
  'Lukas Jonas Felix Leon Niklas Tim Moritz Florian Maximilian Jannik Emre Kerem',
  'Grav Stelz Kald Brenn Wolb Hold Rauv Tann Kess Bruck Falk Dorn',
  'inger hagen ecker stedt holt uber enthal bröck meyr ich',
);
const ITALIAN_NAMES = parseNames(
  'Matteo Lorenzo Alessandro Federico Davide Nicolò Simone Riccardo Gabriele Tommaso',
  'Belv Castr Marv Vend Ross Torv Falc Galv Perr Santr',
  'avetti ombra igliano ucchi esani orelli inaldo azzo umbri etta',
);
const BRAZILIAN_NAMES = parseNames(
  'Gabriel João Thiago Rafael Caio Bruno Vinícius Danilo Renan Matheus Otávio',
  'Barr Tav Olv Mour Cav Silv Pirr Corv Guim Farr',
  'anha eiros andra uela ançais inho ezes oura alves into',
);
const JAPANESE_NAMES = parseNames(
  'Haruto Sota Ren Yuto Daiki Kaito Riku Takumi Kento Shun',
  'Hayo Kuro Mizo Tako Sora Nago Fujo Isho Kawa Yuno',
  'mori zawa numa bane toro kabe shiro gawa mine sato',
);

/** Names for each country that players come from, by ISO code. */
const NAMES_BY_COUNTRY: Record<string, NameParts> = {
  'gb-eng': ENGLISH_NAMES,
  fr: FRENCH_NAMES,
  es: SPANISH_NAMES,
  de: GERMAN_NAMES,
  it: ITALIAN_NAMES,
  br: BRAZILIAN_NAMES,
  jp: JAPANESE_NAMES,
  us: ENGLISH_NAMES,
  ar: SPANISH_NAMES,
  sn: FRENCH_NAMES,
};

export const pickCountry = (random: Random, homeCountry: string) =>
  random.chance(0.5) ? homeCountry : random.pick(Object.keys(NAMES_BY_COUNTRY));

export const pickName = (random: Random, country: string): [first: string, last: string] => {
  const { first, starts, ends } = NAMES_BY_COUNTRY[country] ?? ENGLISH_NAMES;
  return [random.pick(first), random.pick(starts) + random.pick(ends)];
};

/** Converts text to a slug, for example "Théo Lavrigny" to "theo-lavrigny". */
export const toSlug = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
