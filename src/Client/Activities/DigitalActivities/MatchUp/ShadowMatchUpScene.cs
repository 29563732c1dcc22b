using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.ShadowMatchUp.ShadowMatchUpScene;

namespace Client.Activities.DigitalActivities.MatchUp;

public sealed class ShadowMatchUpScene() : ActivityScene2D<ShadowMatchUpSceneLayout>("ShadowMatchUpScene", static scene => new(scene));
