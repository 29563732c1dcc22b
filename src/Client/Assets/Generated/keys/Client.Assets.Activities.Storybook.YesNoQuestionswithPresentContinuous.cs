///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.YesNoQuestionswithPresentContinuous.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key that repeats the enum's name; being the first member, it is also the default
/// value, 0.
/// </summary>
public enum YesNoQuestionswithPresentContinuous
{
	YesNoQuestionswithPresentContinuous,
}
