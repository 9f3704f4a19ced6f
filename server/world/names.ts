import type { Chance } from '../core/random';

interface Names {
  first: string[];
  /** Surnames are put together, so that no real player appears. */
  starts: string[];
  ends: string[];
}
const names = (first: string, starts: string, ends: string): Names => {
  return { first: first.split(' '), starts: starts.split(' '), ends: ends.split(' ') };
};

const ENGLISH = names(
  'James Oliver Harry Callum Reece Lewis Mason Nathan Elliot Tyler Owen Jude Cole Brandon',
  'Aldr Brox Cresk Drav Fenv Grem Holv Kest Lorv Morv Penth Quill Strov Tarv Wexl Yarv',
  'ingham sby ock erley combe aster inford etch usk ewell',
);
const FRENCH = names(
  'Lucas Hugo Théo Enzo Mathis Jules Raphaël Antoine Milo Baptiste Youssouf Ibrahima',
  'Derv Torv Marn Vauc Brez Gorm Sav Pell Rav Quinc Lestr Chav',
  'ane igny elle oux ancourt eval ontel issac erand osse',
);
const SPANISH = names(
  'Álvaro Diego Sergio Iker Pablo Mateo Rubén Joaquín Nico Adrián Gonzalo Lautaro',
  'Var Cordal Mendr Zarr Qued Vald Escar Barr Lumb Olav Terr Urqu',
  'ovar alera ízar onda urria ueño arte isque egas ontero',
);
const GERMAN = names(
  'Lukas Jonas Felix Leon Niklas Tim Moritz Florian Maximilian Jannik Emre Kerem',
  'Grav Stelz Kald Brenn Wolb Hold Rauv Tann Kess Bruck Falk Dorn',
  'inger hagen ecker stedt holt uber enthal bröck meyr ich',
);
const ITALIAN = names(
  'Matteo Lorenzo Alessandro Federico Davide Nicolò Simone Riccardo Gabriele Tommaso',
  'Belv Castr Marv Vend Ross Torv Falc Galv Perr Santr',
  'avetti ombra igliano ucchi esani orelli inaldo azzo umbri etta',
);
const BRAZILIAN = names(
  'Gabriel João Thiago Rafael Caio Bruno Vinícius Danilo Renan Matheus Otávio',
  'Barr Tav Olv Mour Cav Silv Pirr Corv Guim Farr',
  'anha eiros andra uela ançais inho ezes oura alves into',
);
const JAPANESE = names(
  'Haruto Sota Ren Yuto Daiki Kaito Riku Takumi Kento Shun',
  'Hayo Kuro Mizo Tako Sora Nago Fujo Isho Kawa Yuno',
  'mori zawa numa bane toro kabe shiro gawa mine sato',
);

/** The countries that players come from, by ISO code. */
const COUNTRIES: Record<string, Names> = {
  'gb-eng': ENGLISH,
  fr: FRENCH,
  es: SPANISH,
  de: GERMAN,
  it: ITALIAN,
  br: BRAZILIAN,
  jp: JAPANESE,
  us: ENGLISH,
  ar: SPANISH,
  sn: FRENCH,
};

export const countryOf = (chance: Chance, home: string) =>
  chance.happens(0.5) ? home : chance.pick(Object.keys(COUNTRIES));

export const nameOf = (chance: Chance, country: string): [first: string, last: string] => {
  const { first, starts, ends } = COUNTRIES[country] ?? ENGLISH;
  return [chance.pick(first), chance.pick(starts) + chance.pick(ends)];
};

/** Lower-case letters and digits, joined by hyphens. */
export const slugOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');
