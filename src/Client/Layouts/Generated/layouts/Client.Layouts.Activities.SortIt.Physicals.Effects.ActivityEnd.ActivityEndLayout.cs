///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SortIt.Physicals.Effects.ActivityEnd.ActivityEndLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SortIt.Physicals.Effects.ActivityEnd;

/// <summary>
/// Gives typed access to the title shown at the end of the activity, read once from the world-space
/// text on the child named "Title".
/// </summary>
public class ActivityEndLayout
{
	public ActivityEndLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Title").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText TitleText { get; private set; }
}
