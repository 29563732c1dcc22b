namespace GameEngine;

/// <summary>A component that reports its desired size to layouts.</summary>
public interface IUiMeasured
{
    /// <summary>Decides between several components on one object: the highest priority wins.</summary>
    int MeasurePriority => 0;

    /// <param name="axis">0: width, 1: height. Widths are settled before heights are asked.</param>
    UiMeasure Measure(int axis);
}
