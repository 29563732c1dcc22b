using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene;

namespace Client.Activities.DigitalActivities.LetsCount;

public sealed class LetsCountScene() : ActivityScene2D<LetsCountSceneLayout>("LetsCountScene", static scene => new(scene));
