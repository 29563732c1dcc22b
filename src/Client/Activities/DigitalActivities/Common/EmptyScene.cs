using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.Common.Scenes.EmptySceneWithBG;

namespace Client.Activities.DigitalActivities.Common.Scenes;

/// <summary>A background and nothing else, for activities that bring all they show.</summary>
public sealed class EmptyScene() : ActivityScene2D<EmptySceneWithBGLayout>("EmptySceneWithBG", static scene => new(scene))
{
    public EmptySceneWithBGLayout Layout => SceneLayout;
}
