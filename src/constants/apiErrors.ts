/** General error codes of the API. */
export const BasicError = {
  RequestBodyInvalid: 'REQUEST_BODY_INVALID',
  ExpiredVexaloAuth: 'EXPIRED_VEXALO_AUTH',
  ForbiddenValues: 'FORBIDDEN_VALUES',
  QueryParamInvalid: 'QUERY_PARAM_INVALID',
  PathParamInvalid: 'PATH_PARAM_INVALID',
  NotEnoughRights: 'NOT_ENOUGH_RIGHTS',
  NotFound: 'NOT_FOUND',
  Unexisting: 'UNEXISTING',
  Unauthorized: 'UNAUTHORIZED',
  NotOwned: 'NOT_OWNED',
  PrivateData: 'PRIVATE_DATA',
  TechnicalError: 'TECHNICAL_ERROR',
} as const;
export type BasicError = (typeof BasicError)[keyof typeof BasicError];

export const ExportLineupsError = {
  CannotCompose: 'CANNOT_COMPOSE',
  NoValidLineup: 'NO_VALID_LINEUP',
  PendingExport: 'PENDING_EXPORT',
  VexaloImportError: 'VEXALO_IMPORT_ERROR',
} as const;
export type ExportLineupsError = (typeof ExportLineupsError)[keyof typeof ExportLineupsError];

export const GameweekCenterError = {
  NoNextGame: 'NO_NEXT_GAME',
} as const;
export type GameweekCenterError = (typeof GameweekCenterError)[keyof typeof GameweekCenterError];

export const CardNoRecommendationReason = {
  NotEnoughCards: 'NOT_ENOUGH_CARDS',
  DisabledCompetition: 'DISABLED_COMPETITION',
  RulesNotCompliant: 'RULES_NOT_COMPLIANT',
  DataNotReady: 'DATA_NOT_READY',
  WorstCardToString: 'WORST_CARD_TO_STRONG',
  NoImprovementAvailable: 'NO_IMPROVEMENT_AVAILABLE',
  NotCurrentManager: 'NOT_CURRENT_MANAGER',
  NoDataInPast: 'NO_DATA_IN_PAST',
  MultipleOwners: 'MULTIPLE_OWNERS',
} as const;
export type CardNoRecommendationReason = (typeof CardNoRecommendationReason)[keyof typeof CardNoRecommendationReason];

export const CardRecommendationPriceSensibilityLevel = {
  None: 'NONE',
  Low: 'LOW',
  Medium: 'MEDIUM',
  High: 'HIGH',
  Extreme: 'EXTREME',
} as const;
export type CardRecommendationPriceSensibilityLevel =
  (typeof CardRecommendationPriceSensibilityLevel)[keyof typeof CardRecommendationPriceSensibilityLevel];
