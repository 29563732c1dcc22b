namespace GameEngine;

/// <summary>Knows how large it wants to be; layouts ask it.</summary>
public interface IUiMeasured
{
    /// <summary>Where several parts of an object have an opinion, the highest counts.</summary>
    int MeasurePriority => 0;

    /// <param name="axis">0: width, 1: height. Widths are settled before heights are asked.</param>
    UiMeasure Measure(int axis);
}
