// Each table below gives fifty kinds of bacteria: ten families with five members each.
const MEMBERS = ['Busy', 'Quiet', 'Quick', 'Tiny', 'Merry'];

const HELPFUL = {
  Faecalibacterium: 'Fibre Friend',
  Roseburia: 'Bean Lover',
  Eubacterium: 'Oat Worker',
  Coprococcus: 'Nut Cracker',
  Lachnospira: 'Apple Fan',
  Oscillibacter: 'Leaf Eater',
  Bifidobacterium: 'Milk Maid',
  Anaerostipes: 'Seed Collector',
  Butyricicoccus: 'Butter Maker',
  Agathobaculum: 'Good Neighbour',
};

const LESS_HELPFUL = {
  Flavonifractor: 'Sweet Tooth',
  Enterocloster: 'Crisp Lover',
  Eggerthella: 'Night Owl',
  Hungatella: 'Crowd Lover',
  Ruminococcus: 'Wall Climber',
  Clostridium: 'Day Dreamer',
  Klebsiella: 'Party Guest',
  Escherichia: 'Fast Talker',
  Streptococcus: 'Chain Walker',
  Veillonella: 'Late Riser',
};

export interface Bacterium {
  id: string;
  name: string;
  scientificName: string;
}

const listAll = (families: Record<string, string>): Bacterium[] =>
  Object.entries(families).flatMap(([family, nickname]) =>
    MEMBERS.map((member, index) => ({
      id: `${family}-${index + 1}`,
      name: `${member} ${nickname}`,
      scientificName: `${family} sp. ${index + 1}`,
    })),
  );

export const gutBacteria = { good: listAll(HELPFUL), bad: listAll(LESS_HELPFUL) };
