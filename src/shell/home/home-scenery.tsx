import type { Box } from './buildings';

interface HomeSceneryProps {
  box: Box;
  town: Box;
}

/** Shows the town's image in the area `town`. A blurred copy of the image fills the rest of `box`. */
export const HomeScenery = ({ box, town }: HomeSceneryProps) => (
  <div aria-hidden className="home-scenery" style={{ ...box }}>
    <div className="home-town" style={{ ...town, left: town.left - box.left, top: town.top - box.top }} />
  </div>
);
