using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>A column for the loose tiles, and rows for the cards with their gaps.</summary>
public sealed class MatchMasterScene() : ActivityScene2D<MatchMasterSceneLayout>("MatchMasterScene", static scene => new(scene));
