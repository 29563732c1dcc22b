namespace GameEngine;

/// <summary>An area of the target in which an opaque part of a UI element hides everything that is drawn before it.</summary>
/// <param name="Order">The order in which the element is drawn.</param>
internal readonly record struct HiddenArea(PixelArea Area, DrawOrder Order);
