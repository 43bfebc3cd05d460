// Fifty helpful and fifty less helpful kinds, ten families with five members each.
const MEMBERS = ['Busy', 'Quiet', 'Quick', 'Tiny', 'Hungry'];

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
  Enterocloster: 'Crisp Thief',
  Eggerthella: 'Night Owl',
  Hungatella: 'Crowd Pusher',
  Ruminococcus: 'Wall Scratcher',
  Clostridium: 'Trouble Maker',
  Klebsiella: 'Party Crasher',
  Escherichia: 'Fast Talker',
  Streptococcus: 'Chain Walker',
  Veillonella: 'Late Guest',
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
