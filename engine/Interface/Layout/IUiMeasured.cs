namespace GameEngine;

/// <summary>A component that reports its desired size to layouts.</summary>
public interface IUiMeasured
{
    /// <summary>The priority among several measured components on one object. Each value comes from the highest one that sets it.</summary>
    int MeasurePriority => 0;

    /// <summary>Returns the desired size on one axis.</summary>
    /// <param name="axis">0 for the width, 1 for the height. When heights are measured, all widths are final.</param>
    UiMeasure Measure(int axis);
}
