namespace GameEngine;

/// <summary>The desired size of an element on one axis. Negative values are unset.</summary>
/// <param name="Min">The minimum size.</param>
/// <param name="Preferred">The size that the element gets if there is enough space.</param>
/// <param name="Flexible">The element's share of the remaining space, relative to its siblings.</param>
public readonly record struct UiMeasure(float Min, float Preferred, float Flexible);
