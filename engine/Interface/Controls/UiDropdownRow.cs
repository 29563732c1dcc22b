namespace GameEngine;

/// <summary>An option in the open list of a drop-down.</summary>
internal sealed class UiDropdownRow : UiPart, IPointerEnter, IPointerClick
{
    public UiDropdownList List { get; set; } = null!;

    public int Option { get; set; }

    public UiGraphic Graphic => UiRect.Graphic!;

    public void OnPointerEnter(PointerEvent pointer) => List.Mark(Option);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            List.Choose(Option);
    }
}
