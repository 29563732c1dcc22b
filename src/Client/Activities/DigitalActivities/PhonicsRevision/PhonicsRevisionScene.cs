using Client.Activities.Activities2D;

namespace Client.Activities.DigitalActivities.PhonicsRevision;

/// <summary>The scene of the phonics revision, a landscape behind the cards.</summary>
public sealed class PhonicsRevisionScene : ActivityScene2D
{
    public override string SceneName => "PhonicsRevisionScene";

    public override bool ShouldShowLoadingIcon => false;
}
