using Client.Layouts.Activities.SortIt.Scene.SortItScene;

namespace Client.Activities.Activities2D.SortIt;

public sealed class SortItScene() : ActivityScene2D<SortItSceneLayout>("SortItScene", static scene => new(scene));
