import type { Box } from './buildings';

interface HomeSceneryProps {
  box: Box;
  town: Box;
}

/** The picture of a town that is smaller than its page, fading into a blur of itself. */
export const HomeScenery = ({ box, town }: HomeSceneryProps) => (
  <div aria-hidden className="home-scenery" style={{ ...box }}>
    <div className="home-town" style={{ ...town, left: town.left - box.left, top: town.top - box.top }} />
  </div>
);
