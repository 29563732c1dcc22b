using System.Numerics;
using GameEngine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>Sizes the cards of a page: the fewer there are, the larger they become.</summary>
public static class CardGrid
{
    private const float GridWidth = 966;
    private const float TallCardHeight = 304;
    private const float LowCardHeight = 262;

    public static void Fit(SceneObject holder, int cardCount)
    {
        var grid = holder.Get<UiGrid>()!;
        grid.Count = cardCount switch { <= 4 => 2, <= 6 => 3, _ => 4 };
        // A single card stands where the first of two would.
        grid.Alignment = cardCount == 1 ? UiAlignment.UpperLeft : UiAlignment.UpperCentre;
        var cardWidth = (GridWidth + grid.Spacing.X) / grid.Count - grid.Spacing.X;
        grid.CellSize = new Vector2(cardWidth, cardCount <= 6 ? TallCardHeight : LowCardHeight);
    }
}
