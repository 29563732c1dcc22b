using Client.Activities.Activities2D;
using Client.Layouts.Activities.NurseryRhyme.NurseryRhymeScene;

namespace Client.Activities;

/// <summary>The 2D scene in which nursery rhymes are performed.</summary>
public sealed class NurseryRhymeScene() : ActivityScene2D<NurseryRhymeSceneLayout>(nameof(NurseryRhymeScene), static scene => new(scene))
{
    public NurseryRhymeSceneLayout Layout => SceneLayout;
}
