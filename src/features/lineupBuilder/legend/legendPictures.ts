import allAroundScoreAverage from '@/assets/images/lineupBuilder/legend/allAroundScoreAverage.png';
import basketballLegendPlayer from '@/assets/images/lineupBuilder/legend/basketballLegendPlayer.png';
import basketballPlayerTileClassic from '@/assets/images/lineupBuilder/legend/basketballPlayerTileClassic.png';
import basketballPlayerTileGames from '@/assets/images/lineupBuilder/legend/basketballPlayerTileGames.png';
import basketballPlayerTileMinutes from '@/assets/images/lineupBuilder/legend/basketballPlayerTileMinutes.png';
import basketballPlayerTileVolatility from '@/assets/images/lineupBuilder/legend/basketballPlayerTileVolatility.png';
import bestProjection from '@/assets/images/lineupBuilder/legend/bestProjection.png';
import cost from '@/assets/images/lineupBuilder/legend/cost.png';
import decisiveScore from '@/assets/images/lineupBuilder/legend/decisiveScore.png';
import diff from '@/assets/images/lineupBuilder/legend/diff.png';
import floorCeil from '@/assets/images/lineupBuilder/legend/floorCeil.png';
import footballLegendPlayerEn from '@/assets/images/lineupBuilder/legend/footballLegendPlayer_en.png';
import footballLegendPlayerFr from '@/assets/images/lineupBuilder/legend/footballLegendPlayer_fr.png';
import footballPlayerTileAdvancedEn from '@/assets/images/lineupBuilder/legend/footballPlayerTileAdvanced_en.png';
import footballPlayerTileAdvancedFr from '@/assets/images/lineupBuilder/legend/footballPlayerTileAdvanced_fr.png';
import classicDark from '@/assets/images/lineupBuilder/legend/footballPlayerTileClassic_dark.png';
import classicLight from '@/assets/images/lineupBuilder/legend/footballPlayerTileClassic_light.png';
import footballPlayerTileFormEn from '@/assets/images/lineupBuilder/legend/footballPlayerTileForm_en.png';
import footballPlayerTileFormFr from '@/assets/images/lineupBuilder/legend/footballPlayerTileForm_fr.png';
import gameProjection from '@/assets/images/lineupBuilder/legend/gameProjection.png';
import gamesNumber from '@/assets/images/lineupBuilder/legend/gamesNumber.png';
import l5 from '@/assets/images/lineupBuilder/legend/l5.png';
import l10 from '@/assets/images/lineupBuilder/legend/l10.png';
import l40 from '@/assets/images/lineupBuilder/legend/l40.png';
import matchup from '@/assets/images/lineupBuilder/legend/matchup.png';
import matchupIndicator from '@/assets/images/lineupBuilder/legend/matchupIndicator.png';
import median from '@/assets/images/lineupBuilder/legend/median.png';
import minutesAverage from '@/assets/images/lineupBuilder/legend/minutesAverage.png';
import minutesProjection from '@/assets/images/lineupBuilder/legend/minutesProjection.png';
import oddsEn from '@/assets/images/lineupBuilder/legend/odds_en.png';
import oddsFr from '@/assets/images/lineupBuilder/legend/odds_fr.png';
import oddsAdvanced from '@/assets/images/lineupBuilder/legend/oddsAdvanced.png';
import opponentScore from '@/assets/images/lineupBuilder/legend/opponentScore.png';
import pickAndDiv from '@/assets/images/lineupBuilder/legend/pickAndDiv.png';
import pickScore from '@/assets/images/lineupBuilder/legend/pickScore.png';
import pickScoreRadarEn from '@/assets/images/lineupBuilder/legend/pickScoreRadar_en.png';
import pickScoreRadarFr from '@/assets/images/lineupBuilder/legend/pickScoreRadar_fr.png';
import projectedLineups from '@/assets/images/lineupBuilder/legend/projectedLineups.png';
import projectedLineups2 from '@/assets/images/lineupBuilder/legend/projectedLineups2.png';
import projectedLineups3 from '@/assets/images/lineupBuilder/legend/projectedLineups3.png';
import ratio from '@/assets/images/lineupBuilder/legend/ratio.png';
import sortingBarAdvancedEn from '@/assets/images/lineupBuilder/legend/sortingBarAdvanced_en.png';
import sortingBarAdvancedFr from '@/assets/images/lineupBuilder/legend/sortingBarAdvanced_fr.png';
import sortingBarClassicEn from '@/assets/images/lineupBuilder/legend/sortingBarClassic_en.png';
import sortingBarClassicFr from '@/assets/images/lineupBuilder/legend/sortingBarClassic_fr.png';
import sortingBarFormEn from '@/assets/images/lineupBuilder/legend/sortingBarForm_en.png';
import sortingBarFormFr from '@/assets/images/lineupBuilder/legend/sortingBarForm_fr.png';
import startingHistory from '@/assets/images/lineupBuilder/legend/startingHistory.png';
import volatilityProjection from '@/assets/images/lineupBuilder/legend/volatilityProjection.png';

/**
 * Pictures in the lineup builder's legend, some of which depend on the language or theme. `npm run legend` generates
 * them from `legendPictures.show.tsx`.
 */
export const LEGEND_PICTURES = {
  footballLegendPlayer: { en: footballLegendPlayerEn, fr: footballLegendPlayerFr },
  sortingBarClassic: { en: sortingBarClassicEn, fr: sortingBarClassicFr },
  sortingBarAdvanced: { en: sortingBarAdvancedEn, fr: sortingBarAdvancedFr },
  sortingBarForm: { en: sortingBarFormEn, fr: sortingBarFormFr },
  footballPlayerTileAdvanced: { en: footballPlayerTileAdvancedEn, fr: footballPlayerTileAdvancedFr },
  footballPlayerTileForm: { en: footballPlayerTileFormEn, fr: footballPlayerTileFormFr },
  odds: { en: oddsEn, fr: oddsFr },
  pickScoreRadar: { en: pickScoreRadarEn, fr: pickScoreRadarFr },
  footballPlayerTileClassic: { light: classicLight, dark: classicDark },
  cost,
  l5,
  pickScore,
  projectedLineups,
  projectedLineups2,
  projectedLineups3,
  matchup,
  oddsAdvanced,
  matchupIndicator,
  pickAndDiv,
  opponentScore,
  l40,
  decisiveScore,
  allAroundScoreAverage,
  median,
  startingHistory,
  basketballLegendPlayer,
  basketballPlayerTileClassic,
  basketballPlayerTileMinutes,
  basketballPlayerTileVolatility,
  basketballPlayerTileGames,
  l10,
  bestProjection,
  diff,
  ratio,
  minutesAverage,
  minutesProjection,
  floorCeil,
  volatilityProjection,
  gameProjection,
  gamesNumber,
};
export type LegendPictureName = keyof typeof LEGEND_PICTURES;
