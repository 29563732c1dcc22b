namespace GameEngine;

/// <summary>What an element wants of the layout around it on one axis; a negative value is no opinion.</summary>
/// <param name="Min">The least size.</param>
/// <param name="Preferred">The size that it gets where there is room.</param>
/// <param name="Flexible">Its share of what is left over.</param>
public readonly record struct UiMeasure(float Min, float Preferred, float Flexible);
