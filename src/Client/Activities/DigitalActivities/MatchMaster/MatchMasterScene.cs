using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>The scene of the match master games: a column of tiles to drag, and rows of cards with a placeholder each.</summary>
public sealed class MatchMasterScene() : ActivityScene2D<MatchMasterSceneLayout>("MatchMasterScene", static scene => new(scene));
