///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.ParentDashboard_.LearningProgression.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens.ParentDashboard_;

public enum LearningProgression
{
	LearningElementRow,
	LearningElementType,
	LearningProgressionLevelButton,
}
