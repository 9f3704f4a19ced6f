/** A club or a national team. Responses include different fields, so only the id is always present. */
export interface TeamRecord {
  TeamId: string;
  TeamName?: string;
  DisplayName?: string;
  ClubName?: string;
  ShortName?: string;
  Code?: string;
  /** The team's logo. */
  PictureUrl?: string;
  League?: string;
  /** Whether this is a national team. */
  International?: boolean;
}
