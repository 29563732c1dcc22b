///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.TeacherPlatform.CourseData.StaticCourseData.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;

namespace Client.TeacherPlatform.CourseData;

/// <summary>The courses that come with the program.</summary>
public static class StaticCourseData
{
	/// <summary>
	/// These ids are matched against loaded courses, so a changed value would simply find no
	/// course. UserCourseData picks this one if the teacher's choice is undefined or includes
	/// Blended.
	/// </summary>
	public static readonly DocumentID BlendedLessons = "7ca63502-389c-4c38-a639-f9901e2700e7";
	/// <summary>
	/// Also the fallback when the teacher has no course that can be scheduled.
	/// </summary>
	public static readonly DocumentID DigitalLessons = "2c7be439-b128-44a5-ab69-2d5d85a50b4d";
	public static readonly DocumentID PhonicsCourse = "9382597e-3401-4307-895e-cca9d8ae69b9";
	public static readonly DocumentID TopicsReinforcements = "d4eaff41-df0e-427a-af25-91b3bae35a6f";
	
	/// <summary>The courses that a teacher without an account can use.</summary>
	public static IEnumerable<DocumentID> OfflineCourses => [BlendedLessons, DigitalLessons, PhonicsCourse, TopicsReinforcements];
	
	/// <summary>
	/// Subtracted from the teacher's courses before scheduling, so a teacher with only
	/// TopicsReinforcements counts as having none.
	/// </summary>
	public static IEnumerable<DocumentID> CoursesToExcludeFromScheduler => [TopicsReinforcements];
}
