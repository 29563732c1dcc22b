///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.PossessiveAdjectives.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key that repeats the enum's name, so a reference reads
/// PossessiveAdjectives.PossessiveAdjectives and its value is 0.
/// </summary>
public enum PossessiveAdjectives
{
	PossessiveAdjectives,
}
