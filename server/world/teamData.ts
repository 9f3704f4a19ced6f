import { createRandom } from '../core/random';

/** A club or national team. Clubs have the same ids as in the app's club filters. */
export interface TeamData {
  id: string;
  name: string;
  /** Used where there is little space. */
  shortName: string;
  code: string;
  /** Background and text colors of the logo and the shirt. */
  colours: readonly [back: string, front: string];
  /** How good the players are, from 1 to 100. */
  strength: number;
}

type TeamTuple = readonly [
  id: string,
  name: string,
  short: string,
  code: string,
  back: string,
  front: string,
  num: number,
];
const toTeams = (...tuples: TeamTuple[]): TeamData[] =>
  tuples.map(([id, name, shortName, code, back, front, strength]) => {
    return { id, name, shortName, code, colours: [back, front], strength };
  });

export const FOOTBALL_CLUBS_BY_LEAGUE = {
  'premier-league': toTeams(
    ['arsenal-london', 'Arsenal FC', 'Arsenal', 'ARS', '#db0007', '#ffffff', 90],
    ['aston-villa-birmingham', 'Aston Villa FC', 'Aston Villa', 'AVL', '#670e36', '#95bfe5', 80],
    ['chelsea-london', 'Chelsea FC', 'Chelsea', 'CHE', '#034694', '#ffffff', 83],
    ['everton-liverpool', 'Everton FC', 'Everton', 'EVE', '#003399', '#ffffff', 68],
    ['liverpool-liverpool', 'Liverpool FC', 'Liverpool', 'LIV', '#c8102e', '#f6eb61', 89],
    ['manchester-city-manchester', 'Manchester City FC', 'Man City', 'MCI', '#6cabdd', '#1c2c5b', 91],
    ['manchester-united-manchester', 'Manchester United FC', 'Man United', 'MUN', '#da291c', '#fbe122', 79],
    ['newcastle-united-newcastle-upon-tyne', 'Newcastle United FC', 'Newcastle', 'NEW', '#241f20', '#ffffff', 78],
    ['tottenham-hotspur-london', 'Tottenham Hotspur FC', 'Tottenham', 'TOT', '#ffffff', '#132257', 77],
    ['west-ham-united-london', 'West Ham United FC', 'West Ham', 'WHU', '#7a263a', '#1bb1e7', 66],
  ),
  laliga: toTeams(
    ['athletic-club-bilbao', 'Athletic Club', 'Athletic', 'ATH', '#ee2523', '#ffffff', 78],
    ['atletico-madrid-madrid', 'Atlético de Madrid', 'Atlético', 'ATM', '#cb3524', '#ffffff', 84],
    ['barcelona-barcelona', 'FC Barcelona', 'Barcelona', 'BAR', '#a50044', '#edbb00', 90],
    ['celta-de-vigo-vigo', 'RC Celta de Vigo', 'Celta', 'CEL', '#8ac3ee', '#ffffff', 66],
    ['real-betis-sevilla', 'Real Betis Balompié', 'Betis', 'BET', '#0bb363', '#ffffff', 74],
    ['real-madrid-madrid', 'Real Madrid CF', 'Real Madrid', 'RMA', '#ffffff', '#00529f', 91],
    [
      'real-sociedad-donostia-san-sebastian',
      'Real Sociedad de Fútbol',
      'Real Sociedad',
      'RSO',
      '#0067b1',
      '#ffffff',
      74,
    ],
    ['sevilla-sevilla', 'Sevilla FC', 'Sevilla', 'SEV', '#ffffff', '#d4021d', 69],
    ['valencia-valencia', 'Valencia CF', 'Valencia', 'VAL', '#ffffff', '#ee3524', 63],
    ['villarreal-villarreal', 'Villarreal CF', 'Villarreal', 'VIL', '#ffe667', '#005187', 76],
  ),
  bundesliga: toTeams(
    ['bayer-leverkusen-leverkusen', 'Bayer 04 Leverkusen', 'Leverkusen', 'B04', '#e32221', '#000000', 84],
    ['bayern-munchen-munchen', 'FC Bayern München', 'Bayern', 'FCB', '#dc052d', '#ffffff', 92],
    ['borussia-dortmund-dortmund', 'Borussia Dortmund', 'Dortmund', 'BVB', '#fde100', '#000000', 81],
    [
      'borussia-monchengladbach-monchengladbach',
      'Borussia Mönchengladbach',
      'Gladbach',
      'BMG',
      '#000000',
      '#1fd655',
      66,
    ],
    ['eintracht-frankfurt-frankfurt-am-main', 'Eintracht Frankfurt', 'Frankfurt', 'SGE', '#e1000f', '#ffffff', 75],
    ['hoffenheim-sinsheim', 'TSG Hoffenheim', 'Hoffenheim', 'TSG', '#1961b5', '#ffffff', 65],
    ['rb-leipzig-leipzig', 'RB Leipzig', 'Leipzig', 'RBL', '#ffffff', '#dd0741', 79],
    ['stuttgart-stuttgart', 'VfB Stuttgart', 'Stuttgart', 'VFB', '#ffffff', '#e32219', 74],
    ['werder-bremen-bremen', 'SV Werder Bremen', 'Bremen', 'SVW', '#1d9053', '#ffffff', 64],
    ['wolfsburg-wolfsburg', 'VfL Wolfsburg', 'Wolfsburg', 'WOB', '#65b32e', '#ffffff', 64],
  ),
  'ligue-1': toTeams(
    ['lens-lens', 'RC Lens', 'Lens', 'RCL', '#ec1c24', '#fff200', 68],
    ['lille-villeneuve-d-ascq', 'LOSC Lille', 'Lille', 'LIL', '#e01e13', '#24216a', 74],
    ['monaco-monaco', 'AS Monaco FC', 'Monaco', 'ASM', '#e51b22', '#ffffff', 75],
    ['nantes-nantes', 'FC Nantes', 'Nantes', 'FCN', '#fcd405', '#00793f', 58],
    ['nice-nice', 'OGC Nice', 'Nice', 'NIC', '#000000', '#ee2223', 68],
    ['olympique-lyonnais-lyon', 'Olympique Lyonnais', 'Lyon', 'LYO', '#ffffff', '#da0812', 72],
    ['olympique-marseille-marseille', 'Olympique de Marseille', 'Marseille', 'MAR', '#ffffff', '#2faee0', 76],
    ['paris-saint-germain-paris', 'Paris Saint-Germain FC', 'Paris', 'PSG', '#004170', '#da291c', 91],
    ['rennes-rennes', 'Stade Rennais FC', 'Rennes', 'REN', '#e23228', '#000000', 66],
    ['strasbourg-strasbourg', 'RC Strasbourg Alsace', 'Strasbourg', 'STR', '#009fe3', '#ffffff', 67],
  ),
  'serie-a': toTeams(
    ['atalanta-bergamo', 'Atalanta BC', 'Atalanta', 'ATA', '#1e71b8', '#000000', 79],
    ['bologna-bologna', 'Bologna FC 1909', 'Bologna', 'BOL', '#1a2f48', '#a21c26', 72],
    ['fiorentina-firenze', 'ACF Fiorentina', 'Fiorentina', 'FIO', '#482e92', '#ffffff', 71],
    ['internazionale-milano', 'FC Internazionale Milano', 'Inter', 'INT', '#010e80', '#ffffff', 87],
    ['juventus-torino', 'Juventus FC', 'Juventus', 'JUV', '#000000', '#ffffff', 81],
    ['lazio-roma', 'SS Lazio', 'Lazio', 'LAZ', '#87d8f7', '#15366f', 73],
    ['milan-milano', 'AC Milan', 'Milan', 'MIL', '#fb090b', '#000000', 80],
    ['napoli-napoli', 'SSC Napoli', 'Napoli', 'NAP', '#12a0d7', '#ffffff', 85],
    ['roma-roma', 'AS Roma', 'Roma', 'ROM', '#8e1f2f', '#f0bc42', 78],
    ['torino-torino', 'Torino FC', 'Torino', 'TOR', '#8a1e03', '#ffffff', 63],
  ),
  'major-league-soccer': toTeams(
    ['atlanta-united-atlanta-georgia', 'Atlanta United FC', 'Atlanta', 'ATL', '#80000a', '#a19060', 52],
    ['austin-austin-texas', 'Austin FC', 'Austin', 'ATX', '#00b140', '#000000', 50],
    ['inter-miami-fort-lauderdale-florida', 'Inter Miami CF', 'Miami', 'MIA', '#f7b5cd', '#231f20', 63],
    ['los-angeles-fc-los-angeles-california', 'Los Angeles FC', 'LAFC', 'LAF', '#000000', '#c39e6d', 61],
    ['los-angeles-galaxy-carson-california', 'LA Galaxy', 'Galaxy', 'LAG', '#00245d', '#ffd200', 55],
    ['new-york-city-new-york-new-york', 'New York City FC', 'New York City', 'NYC', '#6cace4', '#041e42', 56],
    ['philadelphia-union-chester-pennsylvania', 'Philadelphia Union', 'Philadelphia', 'PHI', '#071b2c', '#b19b69', 58],
    ['portland-timbers-portland-oregon', 'Portland Timbers', 'Portland', 'POR', '#004812', '#ebe72b', 53],
    ['seattle-sounders-seattle-washington', 'Seattle Sounders FC', 'Seattle', 'SEA', '#5d9741', '#005595', 58],
    ['toronto-toronto-ontario', 'Toronto FC', 'Toronto', 'TFC', '#b81137', '#455560', 49],
  ),
};

/** Each id is a single plain word because the app shows it as text in some places. */
export const NATIONAL_TEAMS = toTeams(
  ['brazil', 'Brazil', 'Brazil', 'BRA', '#ffdc02', '#193375', 89],
  ['england', 'England', 'England', 'ENG', '#ffffff', '#cf081f', 88],
  ['france', 'France', 'France', 'FRA', '#002654', '#ffffff', 91],
  ['japan', 'Japan', 'Japan', 'JPN', '#000b63', '#ffffff', 76],
);

type AmericanTeamTuple = readonly [id: string, name: string, code: string, back: string, front?: string];
/** Matches two-word nicknames, such as "Trail Blazers". */
const TWO_WORD_NICKNAME = /(Trail|Red|White|Blue) \w+$/;
const toAmericanTeams = (...tuples: AmericanTeamTuple[]): TeamData[] =>
  tuples.map(([id, name, code, back, front = '#ffffff']) => {
    const shortName = (TWO_WORD_NICKNAME.exec(name) ?? /\w+$/.exec(name))?.[0] ?? name;
    return { id, name, shortName, code, colours: [back, front], strength: createRandom('club', id).whole(45, 92) };
  });

export const BASKETBALL_CLUBS = toAmericanTeams(
  ['atlanta-hawks', 'Atlanta Hawks', 'ATL', '#e03a3e'],
  ['boston-celtics', 'Boston Celtics', 'BOS', '#007a33'],
  ['brooklyn-nets', 'Brooklyn Nets', 'BKN', '#000000'],
  ['charlotte-hornets', 'Charlotte Hornets', 'CHA', '#1d1160'],
  ['chicago-bulls', 'Chicago Bulls', 'CHI', '#ce1141'],
  ['cleveland-cavaliers', 'Cleveland Cavaliers', 'CLE', '#860038'],
  ['dallas-mavericks', 'Dallas Mavericks', 'DAL', '#00538c'],
  ['denver-nuggets', 'Denver Nuggets', 'DEN', '#0e2240', '#fec524'],
  ['detroit-pistons', 'Detroit Pistons', 'DET', '#c8102e'],
  ['golden-state-warriors', 'Golden State Warriors', 'GSW', '#1d428a', '#ffc72c'],
  ['houston-rockets', 'Houston Rockets', 'HOU', '#ce1141'],
  ['indiana-pacers', 'Indiana Pacers', 'IND', '#002d62', '#fdbb30'],
  ['los-angeles-clippers', 'Los Angeles Clippers', 'LAC', '#c8102e'],
  ['los-angeles-lakers', 'Los Angeles Lakers', 'LAL', '#552583', '#fdb927'],
  ['memphis-grizzlies', 'Memphis Grizzlies', 'MEM', '#5d76a9'],
  ['miami-heat', 'Miami Heat', 'MIA', '#98002e'],
  ['milwaukee-bucks', 'Milwaukee Bucks', 'MIL', '#00471b'],
  ['minnesota-timberwolves', 'Minnesota Timberwolves', 'MIN', '#0c2340'],
  ['new-orleans-pelicans', 'New Orleans Pelicans', 'NOP', '#0c2340', '#c8102e'],
  ['new-york-knicks', 'New York Knicks', 'NYK', '#006bb6', '#f58426'],
  ['oklahoma-city-thunder', 'Oklahoma City Thunder', 'OKC', '#007ac1', '#ef3b24'],
  ['orlando-magic', 'Orlando Magic', 'ORL', '#0077c0'],
  ['philadelphia-76ers', 'Philadelphia 76ers', 'PHI', '#006bb6'],
  ['phoenix-suns', 'Phoenix Suns', 'PHX', '#1d1160', '#e56020'],
  ['portland-trail-blazers', 'Portland Trail Blazers', 'POR', '#e03a3e', '#000000'],
  ['sacramento-kings', 'Sacramento Kings', 'SAC', '#5a2d81'],
  ['san-antonio-spurs', 'San Antonio Spurs', 'SAS', '#000000', '#c4ced4'],
  ['toronto-raptors', 'Toronto Raptors', 'TOR', '#ce1141'],
  ['utah-jazz', 'Utah Jazz', 'UTA', '#002b5c', '#f9a01b'],
  ['washington-wizards', 'Washington Wizards', 'WAS', '#002b5c'],
);

export const BASEBALL_CLUBS = toAmericanTeams(
  ['arizona-diamondbacks', 'Arizona Diamondbacks', 'ARI', '#a71930'],
  ['atlanta-braves', 'Atlanta Braves', 'ATL', '#13274f', '#ce1141'],
  ['baltimore-orioles', 'Baltimore Orioles', 'BAL', '#df4601', '#000000'],
  ['boston-red-sox', 'Boston Red Sox', 'BOS', '#bd3039'],
  ['chicago-cubs', 'Chicago Cubs', 'CHC', '#0e3386'],
  ['chicago-white-sox', 'Chicago White Sox', 'CWS', '#27251f'],
  ['cincinnati-reds', 'Cincinnati Reds', 'CIN', '#c6011f'],
  ['cleveland-guardians', 'Cleveland Guardians', 'CLE', '#00385d'],
  ['colorado-rockies', 'Colorado Rockies', 'COL', '#333366'],
  ['detroit-tigers', 'Detroit Tigers', 'DET', '#0c2340', '#fa4616'],
  ['houston-astros', 'Houston Astros', 'HOU', '#002d62', '#eb6e1f'],
  ['kansas-city-royals', 'Kansas City Royals', 'KCR', '#004687', '#bd9b60'],
  ['los-angeles-angels', 'Los Angeles Angels', 'LAA', '#ba0021'],
  ['los-angeles-dodgers', 'Los Angeles Dodgers', 'LAD', '#005a9c'],
  ['miami-marlins', 'Miami Marlins', 'MIA', '#00a3e0'],
  ['milwaukee-brewers', 'Milwaukee Brewers', 'MIL', '#12284b', '#ffc52f'],
  ['minnesota-twins', 'Minnesota Twins', 'MIN', '#002b5c'],
  ['new-york-mets', 'New York Mets', 'NYM', '#002d72', '#ff5910'],
  ['new-york-yankees', 'New York Yankees', 'NYY', '#0c2340'],
  ['oakland-athletics', 'Oakland Athletics', 'OAK', '#003831', '#efb21e'],
  ['philadelphia-phillies', 'Philadelphia Phillies', 'PHI', '#e81828'],
  ['pittsburgh-pirates', 'Pittsburgh Pirates', 'PIT', '#27251f', '#fdb827'],
  ['san-diego-padres', 'San Diego Padres', 'SDP', '#2f241d', '#ffc425'],
  ['san-francisco-giants', 'San Francisco Giants', 'SFG', '#fd5a1e', '#27251f'],
  ['seattle-mariners', 'Seattle Mariners', 'SEA', '#0c2c56'],
  ['st-louis-cardinals', 'St. Louis Cardinals', 'STL', '#c41e3a'],
  ['tampa-bay-rays', 'Tampa Bay Rays', 'TBR', '#092c5c', '#8fbce6'],
  ['texas-rangers', 'Texas Rangers', 'TEX', '#003278'],
  ['toronto-blue-jays', 'Toronto Blue Jays', 'TOR', '#134a8e'],
  ['washington-nationals', 'Washington Nationals', 'WAS', '#ab0003'],
);
