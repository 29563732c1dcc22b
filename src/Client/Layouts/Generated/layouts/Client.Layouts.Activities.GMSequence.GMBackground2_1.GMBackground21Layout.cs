///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.GMSequence.GMBackground2_1.GMBackground21Layout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.GMSequence.GMBackground2_1;

/// <summary>
/// Fetches the animator that sits on the background's root object itself and exposes it typed; the
/// ! operator checks nothing at run time, so a null from Get would pass through.
/// </summary>
public class GMBackground21Layout
{
	public GMBackground21Layout(global::GameEngine.SceneObject root)
	{
		GMBackground21Animator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator GMBackground21Animator { get; private set; }
}
