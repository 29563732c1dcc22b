///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Physicals.SongChoiceSign.SongChoiceSignLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Physicals.SongChoiceSign;

/// <summary>
/// Gives typed access to the sign's world-space text, fetched once from the child named "Text"; the
/// root object itself supplies no component here.
/// </summary>
public class SongChoiceSignLayout
{
	public SongChoiceSignLayout(global::GameEngine.SceneObject root)
	{
		Typeset = root.Require("Text").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText Typeset { get; private set; }
}
