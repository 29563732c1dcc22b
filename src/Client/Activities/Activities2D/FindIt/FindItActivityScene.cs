using Client.Layouts.Activities.FindIt.FindItScene;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>The scene of the door game, with a sign for the question and places for three doors. Not used at present.</summary>
public sealed class FindItActivityScene() : ActivityScene2D<FindItSceneLayout>("FindItScene", static scene => new(scene));
