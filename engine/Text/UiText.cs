using System;

namespace GameEngine;

/// <summary>A text on a canvas; a unit of font size is a unit of the canvas.</summary>
public class UiText : RichText, IUiMeasured
{
    private protected override float Unit => 1;

    /// <summary>Wants the width of its longest line, and the height that it takes at the width that it has got.</summary>
    UiMeasure IUiMeasured.Measure(int axis)
    {
        var size = Measure(axis == 0 ? float.PositiveInfinity : UiRect.Size.X);
        return new UiMeasure(0, MathF.Ceiling(size[axis] * 100) / 100, -1);
    }

    private protected override void WantsChanged() => UiLayout.Mark(UiRect);
}
