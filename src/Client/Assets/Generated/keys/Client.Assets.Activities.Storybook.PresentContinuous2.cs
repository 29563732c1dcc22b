///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Storybook.PresentContinuous2.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Storybook;

/// <summary>
/// Holds one key that repeats the enum's name; the trailing 2 is part of the identifier, while the
/// value is 0.
/// </summary>
public enum PresentContinuous2
{
	PresentContinuous2,
}
