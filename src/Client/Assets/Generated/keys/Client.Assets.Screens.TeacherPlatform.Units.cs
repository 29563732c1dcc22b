///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.TeacherPlatform.Units.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.TeacherPlatform;

public enum Units
{
	/// <summary>
	/// Keys assets grouped under TeacherPlatform.Units, with Units at 0, UnitIcon at 1 and
	/// CurriculumSelector at 2.
	/// </summary>
	Units,
	UnitIcon,
	CurriculumSelector,
}
