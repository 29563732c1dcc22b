using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.Common.Scenes.EmptySceneWithBG;

namespace Client.Activities.DigitalActivities.Common.Scenes;

/// <summary>A scene with only a background, for activities that create everything else themselves.</summary>
public sealed class EmptyScene() : ActivityScene2D<EmptySceneWithBGLayout>("EmptySceneWithBG", static scene => new(scene))
{
    public EmptySceneWithBGLayout Layout => SceneLayout;
}
