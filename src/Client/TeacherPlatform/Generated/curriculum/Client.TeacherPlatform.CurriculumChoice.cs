///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.TeacherPlatform.CurriculumChoice.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.TeacherPlatform;

/// <summary>
/// Each nonzero member has its own bit, so members combine: Blended with Digital is 3. Test
/// Undefined with ==, since HasFlag(Undefined) always holds.
/// </summary>
[global::System.Flags]
public enum CurriculumChoice
{
	Undefined = 0,
	Blended = 1,
	Digital = 2,
	Forced = 4,
}
