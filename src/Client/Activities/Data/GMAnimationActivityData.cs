namespace Client.Activities;

public sealed class GMAnimationActivityData : ActivityData
{
    public GMAnimationActivityData(GMAnimationType animation)
    {
        GrowthMindsetAnimation = animation;
        DisplayName = animation.ToString();
    }

    public GMAnimationType GrowthMindsetAnimation { get; }
}
