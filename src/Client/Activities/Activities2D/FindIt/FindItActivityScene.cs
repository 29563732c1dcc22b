using Client.Layouts.Activities.FindIt.FindItScene;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A sign for the question, and the places of three doors.</summary>
public sealed class FindItActivityScene() : ActivityScene2D<FindItSceneLayout>("FindItScene", static scene => new(scene));
