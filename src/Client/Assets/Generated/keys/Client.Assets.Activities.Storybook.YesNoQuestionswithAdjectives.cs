///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.YesNoQuestionswithAdjectives.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.Storybook;

public enum YesNoQuestionswithAdjectives
{
	YesNoQuestionswithAdjectives,
}
