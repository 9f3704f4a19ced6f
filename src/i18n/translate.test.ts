import { CardStatuses } from '@/constants/cards';
import { HomeAwayOptions, LastGames } from '@/constants/filters';
import { BaseballInGameStats, BasketballInGameStats, FootballInGameStats } from '@/constants/gameStatistics';
import { GamesImportance, LineupInvalidReason, PreferredProjection } from '@/constants/lineupBuilder';
import { BaseballHalf, FootballLiveCommentaryType } from '@/constants/liveEvents';
import { Locales } from '@/constants/locales';
import { PriceAlertTypes, ValuationOrigins } from '@/constants/market';
import {
  BaseballPlayingStatus,
  BasketballPlayingStatus,
  FootballPlayingStatus,
  PlayingStatus,
} from '@/constants/playerStatuses';
import {
  BaseballPositions,
  BaseballPositionsShort,
  BasketballPositionsShort,
  FootballFullPosition,
  FootballPositionsExtended,
  FullPositions,
  LineupBaseballPositions,
  LineupBuilderPlayerPositions,
} from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import { ManagersGameweekPerformanceSortOrders, ManagersTournamentPerformanceSortOrders } from '@/constants/sortOrders';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy } from '@/constants/watchlists';
import { englishGBTranslations } from './englishGBTranslations';
import { englishUSTranslations } from './englishUSTranslations';
import { frenchTranslations } from './frenchTranslations';
import { isTextKey, translate } from './translate';

test.each([
  ['en-GB', 'games.gamesCount', 0, 'no game'],
  ['en-GB', 'games.gamesCount', 1, '1 game'],
  ['en-GB', 'games.gamesCount', 5, '5 games'],
  ['en-GB', 'card.card', 0, 'cards'],
  ['en-GB', 'playerStatsModal.baseballDetailedStats.InningsPitched', 1.5, 'Innings Pitched (IP)'],
  ['en-GB', 'lineupBuilder.export.lineupsToBeExported', 1, '1 out of 3 teams will be exported to Vexalo.'],
  ['fr', 'lineupBuilder.export.lineupsToBeExported', 1, '1 équipe sur 3 sera exportée sur Vexalo.'],
  ['fr', 'card.card', 0, 'carte'],
  ['fr', 'decisiveActions.goal', 0, 'buts'],
  ['fr', 'decisiveActions.goal', 1.5, 'buts'],
] as const)('in %s, translates %s with count %s as "%s"', (locale, key, count, text) => {
  expect(translate(key, { count, total: 3 }, locale)).toBe(text);
});

test('keeps French punctuation marks from starting a line', () => {
  expect(translate('buttons.gotIt', {}, Locales.fr)).toBe('compris\u00A0!');
});

test('falls back to British English for missing texts, and keeps empty ones', () => {
  expect(translate('scarcities.LIMITED', {}, Locales.fr)).toBe('limited');
  expect(translate('teamPage.tabs.roster', {}, Locales.enUs)).toBe('roster');
  expect(translate('teamPage.tabs.overview', {}, Locales.enUs)).toBe('overview');
  expect(translate('buttons.close', {}, Locales.enUs)).toBe('close');
  expect(translate('gallery.overview.lineUp4')).toBe('');
});

type TextTree = { readonly [name: string]: string | TextTree | undefined };

const flattenTexts = (tree: TextTree, path = ''): [key: string, text: string][] =>
  Object.entries(tree).flatMap(([name, node]) =>
    typeof node === 'object' ? flattenTexts(node, `${path}${name}.`) : [[path + name, node ?? '']],
  );

test('translations have the same placeholders as the British texts', () => {
  const getPlaceholders = (text: string) => text.match(/\{\{\w+\}\}/g)?.toSorted();
  const britishTexts = new Map(flattenTexts(englishGBTranslations));
  const translatedTexts = [englishUSTranslations, frenchTranslations].flatMap((table) => flattenTexts(table));
  const mismatchedTexts = translatedTexts.filter(([key, text]) => {
    const britishText = britishTexts.get(key);
    return britishText !== undefined && String(getPlaceholders(text)) !== String(getPlaceholders(britishText));
  });
  expect(mismatchedTexts).toEqual([]);
});

const toLowerCaseValues = (values: object) => Object.values(values).map((value: string) => value.toLowerCase());
const playingStatuses = [PlayingStatus, FootballPlayingStatus, BaseballPlayingStatus, BasketballPlayingStatus]
  .flatMap((values) => Object.values(values))
  .map((status) => status.charAt(0).toLowerCase() + status.slice(1).replaceAll(' ', ''));

/**
 * Text groups whose keys are built from the values of a constant. The third column lists values without a text, which
 * screens have to handle.
 */
test.each<[group: string, values: object, without?: string[]]>([
  ['scarcities', UppercaseScarcities],
  ['scarcitiesSegmentedButton', UppercaseScarcities],
  ['sports', Sports],
  ['sportsShort', Sports],
  ['fullPositions.short', FullPositions],
  ['fullPositions.long', FullPositions],
  ['playerFullPositionsShort', FootballFullPosition],
  ['playerPositions', toLowerCaseValues(FootballPositionsExtended)],
  ['playerPositions.baseball', BaseballPositionsShort],
  ['playerPositions.baseballLong', BaseballPositions],
  ['playerPositions.baseballLong2', BaseballPositionsShort],
  ['playerPositions.basketball', BasketballPositionsShort, ['F', 'G', 'G-F', 'NA']],
  ['playerPositions.basketballLong', BasketballPositionsShort, ['G-F', 'NA']],
  ['playerPositionsShort', toLowerCaseValues({ ...FootballPositionsExtended, ...LineupBaseballPositions })],
  [
    'playerPositionsShort',
    toLowerCaseValues({ ...BaseballPositionsShort, ...BasketballPositionsShort }),
    ['g-f', 'na'],
  ],
  ['playingStatus', playingStatuses],
  ['card', toLowerCaseValues(CardStatuses), ['instant buy']],
  ['market.valuationsOrigin', ValuationOrigins, ['lifetime']],
  ['market.valuationsOriginLong', ValuationOrigins, ['lifetime']],
  ['notifications.priceAlerts.type', PriceAlertTypes],
  ['notifications.priceAlerts.typeLong', PriceAlertTypes],
  ['watchlists.privacy', WatchlistPrivacy],
  ['watchlists.privacyLong', WatchlistPrivacy],
  ['watchlists.privacyExplanation', WatchlistPrivacy],
  ['scout.rankings.legends', LastGames],
  ['games', HomeAwayOptions],
  ['games.baseball', BaseballHalf],
  ['gwCenter.managers.gameweekPerformanceSortOrders', ManagersGameweekPerformanceSortOrders],
  [
    'gwCenter.managers.tournamentPerformanceSortOrders',
    ManagersTournamentPerformanceSortOrders,
    ['gwPoints asc', 'gwPoints desc'],
  ],
  ['lineupBuilder.invalidReasons', LineupInvalidReason],
  ['lineupBuilder.selection', LineupBuilderPlayerPositions],
  ['lineupBuilder.suggestion.settings.gamesImportance', GamesImportance],
  ['lineupBuilder.suggestion.settings.preferredProjection', PreferredProjection],
  ['playerStatsModal.detailedStats', FootballInGameStats],
  ['playerStatsModal.baseballDetailedStats', BaseballInGameStats, ['EliminatedBatters']],
  ['playerStatsModal.basketballDetailedStats', BasketballInGameStats],
  [
    'gameDetails.footballCommentaries',
    Object.keys(FootballLiveCommentaryType),
    ['Fulltime', 'Halftime', 'HalftimeSummary', 'KickOf', 'PenaltySoGoal', 'PenaltySoMiss'],
  ],
])('%s has a text for every value except the listed ones', (group, values, valuesWithoutText = []) => {
  expect(Object.values(values).filter((value) => !isTextKey(`${group}.${value}`))).toEqual(valuesWithoutText);
});
