///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.CurriculumSelection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum CurriculumSelection
{
	/// <summary>
	/// Holds one key that repeats its enum's name, which C# allows for enum members, giving
	/// CurriculumSelection.CurriculumSelection with value 0.
	/// </summary>
	CurriculumSelection,
}
