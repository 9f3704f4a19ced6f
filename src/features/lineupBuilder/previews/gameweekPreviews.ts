import backLine from '@/assets/images/previews/backLine.png';
import coins from '@/assets/images/previews/coins.png';
import deadBall from '@/assets/images/previews/deadBall.png';
import flag from '@/assets/images/previews/flag.png';
import shield from '@/assets/images/previews/shield.png';
import valueHunter from '@/assets/images/previews/valueHunter.png';

/** A short video about the upcoming gameweek. Its images are either bundled assets or URLs. */
export interface LineupBuilderPreviewRecord {
  id: string;
  youtubeId: string;
  videoName: string;
  avatarName: string;
  avatarUrl: string | number;
  viewed: boolean;
  /** Image of the competition, shown in the background of the list item. */
  competitionUrl?: string | number;
  tags?: readonly { name: string; url: string | number }[];
}

export const GAMEWEEK_PREVIEWS: readonly LineupBuilderPreviewRecord[] = [
  {
    id: 'clean-sheets',
    youtubeId: 'aqz-KE-bpKQ',
    videoName: 'Clean sheets to count on',
    avatarName: 'The Back Line',
    avatarUrl: backLine,
    viewed: false,
    competitionUrl: shield,
    tags: [
      { name: 'Defenders', url: shield },
      { name: 'Goalkeepers', url: shield },
    ],
  },
  {
    id: 'cap-value',
    youtubeId: 'eRsGyueVLvQ',
    videoName: 'Low costs, high hopes',
    avatarName: 'Value Hunter',
    avatarUrl: valueHunter,
    viewed: true,
    competitionUrl: coins,
    tags: [{ name: 'Cap 240', url: coins }],
  },
  {
    id: 'set-pieces',
    youtubeId: 'R6MlUcmOul8',
    videoName: 'Who takes the set pieces?',
    avatarName: 'Dead Ball',
    avatarUrl: deadBall,
    viewed: false,
    competitionUrl: flag,
  },
];
