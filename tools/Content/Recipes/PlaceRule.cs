namespace WrenfoldTools.Content.Recipes;

/// <summary>A row of <c>rules/places.txt</c>: what a word in an object's name says about its look. What is null is not said.</summary>
internal sealed record PlaceRule(SketchPlace Place, string? Shape, float? Size, string? Colour, string? Sign)
{
    public static readonly PlaceRule Silent = new(SketchPlace.Next, null, null, null, null);
}
