///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.World.Physicals.Actors.NameTag.NameTagLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.World.Physicals.Actors.NameTag;

/// <summary>
/// Binds a name tag's animator and its two world texts, English and Chinese, to properties when
/// constructed with the tag's root.
/// </summary>
public class NameTagLayout
{
	public NameTagLayout(global::GameEngine.SceneObject root)
	{
		// The animator is read from the child called Parent, not from the root, and both name
		// texts sit directly beneath that same child.
		Animator = root.Require("Parent").Get<global::GameEngine.Animator>()!;
		EnglishName = root.Require("Parent/NameEnglish").Get<global::GameEngine.WorldText>()!;
		ChineseName = root.Require("Parent/NameChinese").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.WorldText EnglishName { get; private set; }
	
	public global::GameEngine.WorldText ChineseName { get; private set; }
}
