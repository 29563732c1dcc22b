///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.WhereAreYouGoing.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key that repeats the enum's name, which C# allows for enum members; its value is 0.
/// </summary>
public enum WhereAreYouGoing
{
	WhereAreYouGoing,
}
