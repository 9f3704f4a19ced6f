import type { Routes } from '@/navigation/route';

export const lineupBuilder = {
  LineupBuilder: {
    tabs: ['LineupBuilderNavigator'],
    screen: () => require('./LineupBuilderScreen').LineupBuilderScreen,
  },
  LineupSelection: {
    tabs: ['LineupBuilderNavigator'],
    screen: () => require('./selection/LineupSelection').LineupSelection,
    options: { gestureEnabled: false },
  },
  GameweekPreviews: {
    tabs: ['LineupBuilderNavigator'],
    screen: () => require('./previews/GameweekPreviews').GameweekPreviews,
  },
  LineupBuilderLegend: { as: 'sheet', screen: () => require('./legend/LineupBuilderLegend').LineupBuilderLegend },
  LineupSummary: { as: 'screen', screen: () => require('./summary/LineupSummary').LineupSummary },
  LineupSummaryModal: { as: 'modal', screen: () => require('./summary/LineupSummaryMenu').LineupSummaryMenu },
  LineupStrengthDetailModal: {
    as: 'modal',
    screen: () => require('./summary/LineupStrengthDetail').LineupStrengthDetail,
  },
  LineupBuilderGameweek: {
    as: 'sheet',
    screen: () => require('./LineupBuilderGameweek').LineupBuilderGameweek,
  },
  LineupBuilderSport: { as: 'sheet', screen: () => require('./LineupBuilderSport').LineupBuilderSport },
  DraftsSelector: { as: 'sheet', screen: () => require('./drafts/DraftsSelector').DraftsSelector },
  MoreStatsModal: { as: 'sheet', screen: () => require('./moreStats/MoreStatsModal').MoreStatsModal },
  ExportLineupsStatus: {
    as: 'sheet',
    screen: () => require('./export/ExportLineupsStatus').ExportLineupsStatus,
  },
  CreateLineup: { as: 'sheet', screen: () => require('./create/CreateLineup').CreateLineup },
  CreateLineupFootball: {
    as: 'sheet',
    screen: () => require('./create/CreateLineupFootball').CreateLineupFootball,
  },
  CreateLineupTeamFootball: {
    as: 'sheet',
    screen: () => require('./create/CreateLineupTeamFootball').CreateLineupTeamFootball,
  },
  LineupBuilderFiltersFootball: {
    as: 'sheet',
    screen: () => require('./filters/LineupBuilderFiltersFootball').LineupBuilderFiltersFootball,
  },
  LineupBuilderFiltersBasketball: {
    as: 'sheet',
    screen: () => require('./filters/LineupBuilderFiltersBasketball').LineupBuilderFiltersBasketball,
  },
  LineupBuilderPreferences: {
    as: 'sheet',
    screen: () => require('./filters/LineupBuilderPreferences').LineupBuilderPreferences,
  },
  CreateDraftModal: { as: 'sheet', screen: () => require('./menus/CreateDraft').CreateDraft },
  DraftMenuModal: { as: 'modal', screen: () => require('./menus/DraftMenu').DraftMenu },
  EditDraftNameModal: { as: 'modal', screen: () => require('./menus/EditDraftModal').EditDraftModal },
  DeleteDraftModal: { as: 'modal', screen: () => require('./menus/DeleteDraft').DeleteDraft },
  LineupMenuModal: { as: 'modal', screen: () => require('./menus/LineupMenu').LineupMenu },
  DeleteLineupModal: { as: 'modal', screen: () => require('./menus/DeleteLineup').DeleteLineup },
  DiscardedPlayers: { as: 'sheet', screen: () => require('./suggestion/DiscardedPlayers').DiscardedPlayers },
  DiscardPlayersHelp: { as: 'modal', screen: () => require('./suggestion/DiscardPlayersHelp').DiscardPlayersHelp },
  LineupSuggestion: { as: 'modal', screen: () => require('./suggestion/LineupSuggestion').LineupSuggestion },
  PickedPlayerHelp: { as: 'modal', screen: () => require('./suggestion/PickedPlayerHelp').PickedPlayerHelp },
  RevertSettingsAndLineup: {
    as: 'modal',
    screen: () => require('./suggestion/RevertSettingsAndLineup').RevertSettingsAndLineup,
  },
  SuggestionSettings: { as: 'sheet', screen: () => require('./suggestion/SuggestionSettings').SuggestionSettings },
  TakeBackDiscardedPlayers: {
    as: 'modal',
    screen: () => require('./suggestion/TakeBackDiscardedPlayers').TakeBackDiscardedPlayers,
  },
  LineupHistoryLegend: {
    as: 'sheet',
    screen: () => require('./LineupHistoryLegend').LineupHistoryLegend,
  },
  LineupHistoryTierDetails: {
    as: 'sheet',
    screen: () => require('./LineupHistoryTierDetails').LineupHistoryTierDetails,
  },
} satisfies Routes;
