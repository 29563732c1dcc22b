using Tech.General;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>A thing of one colour: its picture, and how the narrator calls it.</summary>
/// <param name="ElementKey">The key or the path of the picture.</param>
public sealed record ColourData(SortingColour Colour, Narrator NarratorElementKey, object ElementKey)
{
    public static Narrator GetNarratorColourKey(SortingColour col) => EnumUtil.Convert<Narrator>(col);
}
