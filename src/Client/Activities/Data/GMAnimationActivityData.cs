namespace Client.Activities;

/// <summary>The growth mindset animation that an activity shows.</summary>
public sealed class GMAnimationActivityData : ActivityData
{
    public GMAnimationActivityData(GMAnimationType animation)
    {
        GrowthMindsetAnimation = animation;
        DisplayName = animation.ToString();
    }

    public GMAnimationType GrowthMindsetAnimation { get; }
}
