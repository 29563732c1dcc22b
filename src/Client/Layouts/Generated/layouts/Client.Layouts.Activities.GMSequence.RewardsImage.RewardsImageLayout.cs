///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.RewardsImage.RewardsImageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.RewardsImage;

/// <summary>
/// Exposes the UI image on the root object itself, so the object passed in must be the one that
/// carries the image, not a parent of it.
/// </summary>
public class RewardsImageLayout
{
	public RewardsImageLayout(global::GameEngine.SceneObject root)
	{
		RewardsImage = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage RewardsImage { get; private set; }
}
