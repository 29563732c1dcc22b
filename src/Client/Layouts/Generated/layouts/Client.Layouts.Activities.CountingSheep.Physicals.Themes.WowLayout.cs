///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.CountingSheep.Physicals.Themes.WowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.CountingSheep.Physicals.Themes;

/// <summary>
/// Exposes the rectangle of the Animals object inside WowMoment, looked up once at construction;
/// the root passed in must be the parent of WowMoment, not WowMoment itself.
/// </summary>
public class WowLayout
{
	public WowLayout(global::GameEngine.SceneObject root)
	{
		AnimalsRectTransform = root.Require("WowMoment/Animals").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect AnimalsRectTransform { get; private set; }
}
