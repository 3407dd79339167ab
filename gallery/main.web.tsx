/*
 * Starts the gallery with the query parameters of the page's address.
 */
import { runGallery } from '.';

void runGallery(new URLSearchParams(location.search));
