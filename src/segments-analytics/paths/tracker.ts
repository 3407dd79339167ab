import { KsAnalyticsInstance } from '../../analytics';
import { HandsetNavigationRoutePathMapping, isContentRoute, PathConstants } from './routes';

export interface ScreenPathAttributes {
  /** The URL name of the content that the screen shows. */
  contentNu?: string;
  contentType?: string;
  isAddProfileScreen?: boolean;
}

const ROOT = '/';

/** Follows the viewer through the screens of a phone or tablet. */
export class HandsetScreenPathTracker {
  private route?: string;
  private routeBefore?: string;
  private path = ROOT;
  private previousPath = ROOT;

  /** Call it for every screen that comes to the front; the same screen again changes nothing. */
  updateCurrentScreenPathAndAttributes(routeName: string, attributes: ScreenPathAttributes = {}): void {
    const path = this.buildScreenPath(routeName, attributes);
    if (routeName !== this.route || path !== this.path) {
      this.previousPath = this.path;
      this.path = path;
    }
    if (routeName !== this.route) {
      this.routeBefore = this.route;
      this.route = routeName;
    }
    void KsAnalyticsInstance.setAttributesGroup('journey', {
      current_screen: this.path,
      previous_screen: this.previousPath,
    });
    void KsAnalyticsInstance.setAttributesGroup('page', { pageID: this.path });
  }

  /** The path that the route has, or would have if it opened now. */
  buildScreenPath(
    routeName: string,
    { contentNu, contentType, isAddProfileScreen }: ScreenPathAttributes = {},
  ): string {
    if (isContentRoute(routeName)) return ROOT + [contentType, contentNu].filter(Boolean).join('/');
    const name = isAddProfileScreen ? PathConstants.AddProfile : routeName;
    const before = routeName === this.route ? this.routeBefore : this.route;
    const paths = HandsetNavigationRoutePathMapping;
    return paths[`${before}/${name}`] ?? paths[name] ?? ROOT;
  }

  getCurrentScreenPath(): string {
    return this.path;
  }

  getPreviousScreenPath(): string {
    return this.previousPath;
  }
}
