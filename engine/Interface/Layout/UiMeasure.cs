namespace GameEngine;

/// <summary>An element's desired size on one axis. Negative values are unset.</summary>
/// <param name="Min">The minimum size.</param>
/// <param name="Preferred">The size that it gets where there is room.</param>
/// <param name="Flexible">Its share of what is left over.</param>
public readonly record struct UiMeasure(float Min, float Preferred, float Flexible);
