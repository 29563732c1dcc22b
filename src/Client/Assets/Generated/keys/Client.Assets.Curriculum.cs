///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Curriculum.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets;

/// <summary>
/// Names the curriculum's data sets, mostly one collection per kind of content, from lessons to
/// phonics. DataSources at 1 and ProgressionLevels at 16 lack the Collection suffix, so code cannot
/// derive each name from a content type.
/// </summary>
public enum Curriculum
{
	LessonCollection,
	DataSources,
	ActivityCollection,
	LevelCollection,
	CourseCollection,
	SentenceCollection,
	IconCollection,
	LibraryCollection,
	LibraryCategoryCollection,
	LibraryResourceEntryCollection,
	GraphemeCollection,
	PhonemeCollection,
	WordCollection,
	StructureCollection,
	QuestionCollection,
	ClozeStructureCollection,
	ProgressionLevels,
	PhonicCollection,
	ExclusionListCollection,
}
