///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.EnglishSkillIcons.EnglishSkillIcon.EnglishSkillIconLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.EnglishSkillIcons.EnglishSkillIcon;

/// <summary>
/// Holds a typed reference to the image component on the given scene object, looked up once in the
/// constructor so that callers need no lookup of their own.
/// </summary>
public class EnglishSkillIconLayout
{
	public EnglishSkillIconLayout(global::GameEngine.SceneObject root)
	{
		Image = root.Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiImage Image { get; private set; }
}
