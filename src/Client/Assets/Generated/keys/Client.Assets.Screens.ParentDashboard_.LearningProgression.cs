///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.ParentDashboard_.LearningProgression.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.ParentDashboard_;

/// <summary>
/// Names the pieces of the learning progression view: an element row at 0, an element type at 1 and
/// a level button at 2.
/// </summary>
public enum LearningProgression
{
	LearningElementRow,
	LearningElementType,
	LearningProgressionLevelButton,
}
