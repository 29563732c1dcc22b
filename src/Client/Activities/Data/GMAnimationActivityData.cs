/*
 * Pairs an animation with a title that is read once, at construction, so a later change of
 * language leaves it as it was.
 */
using Client.Localisation;

namespace Client.Activities;

/// <summary>The growth mindset animation that an activity shows.</summary>
public sealed class GMAnimationActivityData : ActivityData
{
    public GMAnimationActivityData(GMAnimationType animation)
    {
        GrowthMindsetAnimation = animation;
        // Any value other than part one gets the title of part two.
        DisplayName = animation == GMAnimationType.ThePowerOfYetPart1
            ? Strings.Activity.GrowthMindset.PowerOfYetPartOne
            : Strings.Activity.GrowthMindset.PowerOfYetPartTwo;
    }

    public GMAnimationType GrowthMindsetAnimation { get; }
}
