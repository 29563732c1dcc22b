///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.DocumentInfoTag.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Velmont.Curriculum.Data.Documents;

/// <summary>
/// Plain consecutive values, not bit flags: 3 is CourseTemplate, not a mix of 1 and 2. A type with
/// several tags repeats DocumentAttribute once for each.
/// </summary>
public enum DocumentInfoTag
{
	Template = 0,
	RequiredForCourse = 1,
	DontExportCollection = 2,
	CourseTemplate = 3,
	SupportsEmbedded = 4,
}
