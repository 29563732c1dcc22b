///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.MyLessons.MyLessons.MyLessonsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.MyLessons.MyLessons;

/// <summary>
/// Has the same constructor shape as the other layouts but binds nothing, so it exposes no scene
/// objects or components.
/// </summary>
public class MyLessonsLayout
{
	public MyLessonsLayout(global::GameEngine.SceneObject root)
	{
	}
}
