using System.Collections.Generic;

namespace GameEngine;

/// <summary>Overrides an element's desired size for its parent's layout and its own <see cref="UiSizeFitter"/>. Negative values override nothing.</summary>
public sealed class UiLayoutElement : UiPart, IUiMeasured
{
    /// <summary>Whether the parent's layout ignores the element.</summary>
    public bool Ignored { get; set => Set(ref field, value); }

    public float MinWidth { get; set => Set(ref field, value); } = -1;

    public float MinHeight { get; set => Set(ref field, value); } = -1;

    public float PreferredWidth { get; set => Set(ref field, value); } = -1;

    public float PreferredHeight { get; set => Set(ref field, value); } = -1;

    public float FlexibleWidth { get; set => Set(ref field, value); } = -1;

    public float FlexibleHeight { get; set => Set(ref field, value); } = -1;

    int IUiMeasured.MeasurePriority => 1;

    UiMeasure IUiMeasured.Measure(int axis) => axis == 0
        ? new UiMeasure(MinWidth, PreferredWidth, FlexibleWidth)
        : new UiMeasure(MinHeight, PreferredHeight, FlexibleHeight);

    private void Set<T>(ref T field, T value) where T : struct
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        UiRect.RequestLayout();
    }
}
