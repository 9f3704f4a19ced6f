/** A club or a national team. Answers tell different parts of it: any field but the id can be missing. */
export interface TeamRecord {
  TeamId: string;
  TeamName?: string;
  DisplayName?: string;
  ClubName?: string;
  ShortName?: string;
  Code?: string;
  /** Its logo. */
  PictureUrl?: string;
  League?: string;
  /** A national team. */
  International?: boolean;
}
