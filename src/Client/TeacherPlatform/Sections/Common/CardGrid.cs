using System.Numerics;
using GameEngine;

namespace Client.TeacherPlatform.Sections.Common;

/// <summary>Lets the cards of a page be as large as their number allows.</summary>
public static class CardGrid
{
    private const float Width = 966;
    private const float HighCard = 304;
    private const float LowCard = 262;

    public static void Fit(SceneObject holder, int cards)
    {
        var grid = holder.Get<UiGrid>()!;
        grid.Count = cards switch { <= 4 => 2, <= 6 => 3, _ => 4 };
        grid.Alignment = cards == 1 ? UiAlignment.UpperLeft : UiAlignment.UpperCentre;
        grid.CellSize = new Vector2((Width + grid.Spacing.X) / grid.Count - grid.Spacing.X, cards <= 6 ? HighCard : LowCard);
    }
}
