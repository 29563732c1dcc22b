/*
 * Holds one measure for each axis and hands it to the layout through IUiMeasured. Each size
 * property replaces a single number of a measure and leaves the other two alone. A change is
 * passed on to the parent group, which has to arrange its children anew.
 */
namespace GameEngine;

/// <summary>Tells the layout around an element what size it shall have, whatever its content says. Negative: no opinion.</summary>
public sealed class UiLayoutElement : UiPart, IUiMeasured
{
    private bool _ignored;
    /// <summary>
    /// All three numbers start negative, so a new element overrides nothing until a property is
    /// set.
    /// </summary>
    private UiMeasure _width = new(-1, -1, -1);
    private UiMeasure _height = new(-1, -1, -1);

    /// <summary>Whether layout groups leave the element alone.</summary>
    public bool Ignored
    {
        get => _ignored;
        set
        {
            _ignored = value;
            UiRect.TellParentGroup();
        }
    }

    public float MinWidth
    {
        get => _width.Min;
        // The copy made by "with" keeps Preferred and Flexible, and Set compares it as a whole
        // with the old measure.
        set => Set(ref _width, _width with { Min = value });
    }

    public float MinHeight
    {
        get => _height.Min;
        set => Set(ref _height, _height with { Min = value });
    }

    public float PreferredWidth
    {
        get => _width.Preferred;
        set => Set(ref _width, _width with { Preferred = value });
    }

    public float PreferredHeight
    {
        get => _height.Preferred;
        set => Set(ref _height, _height with { Preferred = value });
    }

    public float FlexibleWidth
    {
        get => _width.Flexible;
        set => Set(ref _width, _width with { Flexible = value });
    }

    public float FlexibleHeight
    {
        get => _height.Flexible;
        set => Set(ref _height, _height with { Flexible = value });
    }

    int IUiMeasured.MeasurePriority => 1;

    UiMeasure IUiMeasured.Measure(int axis) => axis == 0 ? _width : _height;

    private void Set(ref UiMeasure field, UiMeasure value)
    {
        // Setting an equal value again, for example in every frame, causes no new layout.
        if (field == value)
            return;
        field = value;
        UiRect.TellParentGroup();
    }
}
