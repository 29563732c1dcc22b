namespace GameEngine;

/// <summary>A row in the open list of a <see cref="UiDropdown"/>, which shows one option.</summary>
internal sealed class UiDropdownRow : UiPart, IPointerEnter, IPointerClick
{
    public UiDropdownList List { get; set; } = null!;

    public int Option { get; set; }

    public UiGraphic Graphic => UiRect.Graphic!;

    public void OnPointerEnter(PointerEvent pointer) => List.Highlight(Option);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            List.Choose(Option);
    }
}
