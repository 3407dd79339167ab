// In a file of their own because they load when a television's details page draws its first section.
export { CastCrewSectionWidget, EpisodesSectionWidget, MoreLikeThisSectionWidget } from '../../../details';
