///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.YesNoQuestionswithAdjectives.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key that repeats the enum's name, in a type distinct from the present continuous enum
/// for yes/no questions.
/// </summary>
public enum YesNoQuestionswithAdjectives
{
	YesNoQuestionswithAdjectives,
}
