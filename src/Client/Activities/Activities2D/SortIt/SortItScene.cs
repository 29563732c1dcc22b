using Client.Layouts.Activities.SortIt.Scene.SortItScene;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>The scene of the sorting game, with five children who each have a bucket.</summary>
public sealed class SortItScene() : ActivityScene2D<SortItSceneLayout>("SortItScene", static scene => new(scene));
