export { DescriptionWidget } from './DescriptionWidget';
export { HeroCard } from './HeroCard';
export { TitleWidget } from './TitleWidget';
