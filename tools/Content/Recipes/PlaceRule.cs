namespace WrenfoldTools.Content.Recipes;

/// <summary>A row of <c>rules/places.txt</c>: the appearance of UI objects whose names contain a certain word. Unspecified values are null.</summary>
internal sealed record PlaceRule(SketchPlace Place, string? Shape, float? Size, string? Colour, string? Sign)
{
    public static readonly PlaceRule Empty = new(SketchPlace.Next, null, null, null, null);
}
