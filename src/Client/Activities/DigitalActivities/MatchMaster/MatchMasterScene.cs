using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene;

namespace Client.Activities.DigitalActivities.MatchMaster;

public sealed class MatchMasterScene() : ActivityScene2D<MatchMasterSceneLayout>("MatchMasterScene", static scene => new(scene));
