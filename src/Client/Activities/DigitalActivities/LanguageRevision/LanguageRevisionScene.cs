using Client.Activities.Activities2D;
using Client.Layouts.Activities.LanguageRevision.LanguageRevisionScene;

namespace Client.Activities.DigitalActivities.LanguageRevision;

/// <summary>The scene of the language revision: two speech bubbles, a picture between them, and arrows.</summary>
public sealed class LanguageRevisionScene() : ActivityScene2D<LanguageRevisionSceneLayout>("LanguageRevisionScene", static scene => new(scene))
{
    public override bool ShouldShowLoadingIcon => false;
}
