using Client.Layouts.Activities.SortIt.Scene.SortItScene;

namespace Client.Activities.Activities2D.SortIt;

/// <summary>Five children with a bucket each.</summary>
public sealed class SortItScene() : ActivityScene2D<SortItSceneLayout>("SortItScene", static scene => new(scene));
