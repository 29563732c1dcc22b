///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Areas.Formal_Garden.Internals.Easel.EaselLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Areas.Formal_Garden.Internals.Easel;

/// <summary>
/// Has no bindings: the constructor leaves the given root untouched and the instance carries no
/// data about the easel.
/// </summary>
public class EaselLayout
{
	public EaselLayout(global::GameEngine.SceneObject root)
	{
	}
}
