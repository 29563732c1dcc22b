using Client.Activities.Activities2D;
using Client.Layouts.Activities.NurseryRhyme.NurseryRhymeScene;

namespace Client.Activities;

public sealed class NurseryRhymeScene() : ActivityScene2D<NurseryRhymeSceneLayout>(nameof(NurseryRhymeScene), static scene => new(scene));
