///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.LetterFormation.Train.Train.TrainLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.LetterFormation.Train.Train;

/// <summary>
/// Exposes the mesh renderer of a train, which is taken from the child named Mesh and not from the
/// root, so renaming that child means changing the path here.
/// </summary>
public class TrainLayout
{
	public TrainLayout(global::GameEngine.SceneObject root)
	{
		MeshRenderer = root.Require("Mesh").Get<global::GameEngine.MeshRenderer>()!;
	}
	
	public global::GameEngine.MeshRenderer MeshRenderer { get; private set; }
}
