using Client.Layouts.Activities.FindIt.FindItScene;

namespace Client.Activities.Activities2D.FindIt;

public sealed class FindItActivityScene() : ActivityScene2D<FindItSceneLayout>("FindItScene", static scene => new(scene));
